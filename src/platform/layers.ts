import type { Ref } from "react";
import type { ViewInstance } from "react-native";

/** For a view that covers all that was drawn before it. A phone's touches can't reach what lies below. */
export const useLayer = (_takesFocus = false): Ref<ViewInstance> => null;
