import { ActivityIndicator, Image, View } from "react-native";

/** Covers the window until the first screen is there. */
export const LoadingScreen = () => (
  <View style={{ flex: 1, backgroundColor: "#A6E4BF", alignItems: "center", justifyContent: "center" }}>
    <Image
      source={require("../../assets/splash.png")}
      resizeMode="contain"
      // Above the busy sign.
      style={{ position: "absolute", top: 0, width: "100%", height: "50%" }}
    />
    <View
      style={{
        width: 100,
        height: 100,
        borderRadius: 10,
        opacity: 0.8,
        backgroundColor: "white",
        justifyContent: "center",
      }}
    >
      <ActivityIndicator size="large" color="black" />
    </View>
  </View>
);
