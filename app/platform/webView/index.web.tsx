import type { WebViewComponent } from "@/platform/webView/types";

/** A frame lets no script into pages of other origins, and opens other addresses by itself. */
export const WebView: WebViewComponent = ({ address, onLoadEnd }) => (
  <iframe src={address} title={address} onLoad={onLoadEnd} style={{ flex: 1, border: 0 }} />
);
