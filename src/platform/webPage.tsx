import { WebView } from "react-native-webview";

/** A page of any site; it fills its parent. */
export const WebPage = ({ url }: { url: string }) => <WebView source={{ uri: url }} style={{ flex: 1 }} />;
