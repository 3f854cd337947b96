export { Text } from "react-native";

/** A browser enlarges the whole page. */
export const LARGEST_TEXT = undefined;
