import { StyleSheet } from "react-native";
import { colors, rowHeight, textSize } from "./looks.ts";

const make = (height: number, fontSize: number) =>
  StyleSheet.create({
    titles: { flexDirection: "row", backgroundColor: colors.head },
    // The next one keeps its distance.
    title: { fontWeight: "bold", color: "white", paddingRight: 0 },
    row: {
      flexDirection: "row",
      alignItems: "center",
      height,
      borderBottomWidth: 1,
      borderColor: colors.line,
    },
    selected: { backgroundColor: colors.selected },
    cell: {
      paddingHorizontal: 6,
      fontSize,
      lineHeight: height - 1,
      // Arabic words stay above and below the numbers of their column.
      textAlign: "left",
      color: colors.text,
    },
    icon: { paddingLeft: 6 },
    bold: { fontWeight: "bold" },
  });

let made:
  | { readonly height: number; readonly fontSize: number; readonly styles: ReturnType<typeof make> }
  | undefined;

/** Of the lists, whose rows are drawn by the hundred: made once for each size of the window. */
export function rowStyles(): ReturnType<typeof make> {
  const height = rowHeight();
  const fontSize = textSize();
  if (made?.height !== height || made.fontSize !== fontSize)
    made = { height, fontSize, styles: make(height, fontSize) };
  return made.styles;
}
