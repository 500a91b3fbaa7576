import { WebView as PhoneWebView } from "react-native-webview";
import { isPageOf } from "@/platform/webView/pageAddress";
import type { IsPageAddress, WebViewComponent } from "@/platform/webView/types";

export const isPageAddress: IsPageAddress = (address) =>
  isPageOf(process.env.EXPO_PUBLIC_SANDBOX_ORIGIN, address);

export const WebView: WebViewComponent = ({ address, script, onLoadEnd, onOtherAddress }) => {
  function mayLoad({ url }: { url: string }) {
    if (isPageAddress(url) || url.startsWith("about:")) return true;
    onOtherAddress?.(url);
    return false;
  }

  return (
    <PhoneWebView
      source={{ uri: address }}
      injectedJavaScript={script}
      onLoadEnd={onLoadEnd}
      onShouldStartLoadWithRequest={mayLoad}
      // With a narrower list the package itself would hand the other addresses to the phone.
      originWhitelist={["*"]}
      allowFileAccess={false}
      androidLayerType="hardware"
      showsHorizontalScrollIndicator={false}
    />
  );
};
