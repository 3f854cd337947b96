import { type Ref, useEffect } from "react";
import { Keyboard, type ViewInstance } from "react-native";

/**
 * For a view that covers all that was drawn before it. A phone's touches can't reach what lies below; its keyboard,
 * in use there, would hide what has to be answered.
 */
export function useLayer(_takesFocus = false): Ref<ViewInstance> {
  useEffect(() => Keyboard.dismiss(), []);
  return null;
}
