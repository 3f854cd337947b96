import { addEventListener } from "@react-native-community/netinfo";

/** Reports now and after each change whether the network can be reached; null is not yet known. */
export const watchReachability = (report: (reachable: boolean | null) => void): (() => void) =>
  addEventListener((state) => report(state.isInternetReachable));
