import { useState } from "react";
import { WebView } from "react-native-webview";

/** A page of any site; it fills its parent. The system may end it when memory is short: then it is loaded anew. */
export function WebPage({ url }: { url: string }) {
  const [ended, setEnded] = useState(0);
  const loadAnew = () => setEnded(ended + 1);
  return (
    <WebView
      key={ended}
      source={{ uri: url }}
      onContentProcessDidTerminate={loadAnew}
      onRenderProcessGone={loadAnew}
      style={{ flex: 1 }}
    />
  );
}
