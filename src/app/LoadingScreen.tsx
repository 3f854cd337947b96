import { ActivityIndicator, Image, View } from "react-native";

/** As on the start screen of the phone's system, so that the app's sign doesn't jump. */
const SIGN = 288;

/** Covers the window until the first screen is there. */
export const LoadingScreen = () => (
  <View style={{ flex: 1, backgroundColor: "#A6E4BF", alignItems: "center", justifyContent: "center" }}>
    <Image source={require("../../assets/splash.png")} style={{ width: SIGN, height: SIGN }} />
    <View
      style={{
        position: "absolute",
        top: "50%",
        // The picture is empty around the sign.
        marginTop: 64,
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
