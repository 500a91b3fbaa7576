import { isPageOf } from "@/platform/webView/pageAddress";
import type { IsPageAddress, WebViewComponent } from "@/platform/webView/types";

export const isPageAddress: IsPageAddress = (address) => isPageOf(location.origin, address);

/** A frame lets no script into pages of other origins, and opens other addresses by itself. */
export const WebView: WebViewComponent = ({ address, onLoadEnd }) => (
  <iframe src={address} title={address} onLoad={onLoadEnd} style={{ flex: 1, border: 0 }} />
);
