import type { ComponentProps } from "react";
import { KeyboardAvoidingView } from "react-native";
import { useSafeArea } from "../../platform/SafeArea";

/** Makes room for a phone's keyboard, whose place is told from the screen's upper edge and not from the window's. */
export const AvoidKeyboard = (props: ComponentProps<typeof KeyboardAvoidingView>) => (
  <KeyboardAvoidingView keyboardVerticalOffset={useSafeArea().top} {...props} />
);
