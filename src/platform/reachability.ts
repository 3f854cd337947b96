import { addEventListener } from "@react-native-community/netinfo";

/**
 * Reports now and after each change whether there is a network; null is not yet known. Whether it leads to the
 * game server only the connection itself can tell.
 */
export function watchReachability(report: (reachable: boolean | null) => void): void {
  addEventListener((state) => report(state.isConnected));
}
