import { useEffect, useState } from "react";
import { View } from "react-native";
import { fill } from "./fill.ts";
import { Spinner } from "./Spinner.tsx";

/** Milliseconds. What comes sooner needs no sign. */
const SOON = 150;

/** Tells that something is on its way. Whoever doesn't want to wait for it can touch what lies below. */
export function Coming() {
  const [isLate, setLate] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setLate(true), SOON);
    return () => clearTimeout(timer);
  }, []);
  return (
    isLate && (
      <View pointerEvents="none" style={fill}>
        <Spinner />
      </View>
    )
  );
}
