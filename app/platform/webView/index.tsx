import { WebView as PhoneWebView } from "react-native-webview";
import { phoneOS } from "@/platform/device";
import { isPageAddress } from "@/platform/webView/pageAddress";
import type { WebViewComponent } from "@/platform/webView/types";

export const WebView: WebViewComponent = ({ address, script, onLoadEnd, onOtherAddress }) => {
  function mayLoad({ url, isTopFrame }: { url: string; isTopFrame: boolean }) {
    if (isPageAddress(url) || url.startsWith("about:")) return true;
    // A frame inside the page loads without a tap, so it opens nothing. Only iOS tells them apart.
    if (isTopFrame !== false) onOtherAddress?.(url);
    return false;
  }

  return (
    <PhoneWebView
      source={{ uri: address }}
      injectedJavaScript={script}
      // Nobody reads the pages' messages, but on iOS the script runs only where somebody could.
      onMessage={() => {}}
      onLoadEnd={onLoadEnd}
      onShouldStartLoadWithRequest={mayLoad}
      // With a narrower list the package itself would hand the other addresses to the phone.
      originWhitelist={["*"]}
      allowFileAccess={false}
      androidLayerType="hardware"
      showsHorizontalScrollIndicator={false}
      // Android's engine explains a failed load in the user's language; the package would cover that.
      renderError={phoneOS === "android" ? () => <></> : undefined}
    />
  );
};
