/** The page works as usual, but can't take the app's own page away. */
const allowed =
  "allow-scripts allow-same-origin allow-forms allow-popups allow-popups-to-escape-sandbox allow-downloads allow-modals";

export const WebPage = ({ url }: { url: string }) => (
  <iframe
    src={url}
    title=""
    sandbox={allowed}
    style={{ flex: 1, minHeight: 0, border: 0, background: "white" }}
  />
);
