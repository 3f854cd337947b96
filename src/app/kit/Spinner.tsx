import { ActivityIndicator, View } from "react-native";

/** Covers its parent and takes every touch while something is on its way. */
export const Spinner = () => (
  <View
    style={{
      position: "absolute",
      left: 0,
      top: 0,
      right: 0,
      bottom: 0,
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
