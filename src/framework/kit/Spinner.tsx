import { ActivityIndicator, View } from "react-native";
import { fill } from "./fill.ts";

/** Covers its parent and takes every touch while something is on its way. */
export const Spinner = () => (
  <View
    style={{
      ...fill,
      alignItems: "center",
      justifyContent: "center",
    }}
  >
    <View
      style={{
        width: 100,
        height: 100,
        borderRadius: 10,
        backgroundColor: "white",
        justifyContent: "center",
      }}
    >
      <ActivityIndicator size="large" color="black" />
    </View>
  </View>
);
