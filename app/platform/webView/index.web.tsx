import { useEffect, useEffectEvent, useRef } from "react";
import { verdictOn } from "@/platform/webView/pageAddress";
import type { WebViewComponent } from "@/platform/webView/types";

/**
 * In browsers the web view is a frame, whose links the app can't stop. So the sandbox's payment
 * pages post `{navigate}` instead of following a link, and `{loaded}` when they show.
 */
export const WebView: WebViewComponent = (props) => {
  const {
    address,
    label = address,
    shouldLoad,
    onAddressChange,
    onLoadEnd,
    onFailure,
    onOtherAddress,
  } = props;
  const frame = useRef<HTMLIFrameElement>(null);

  const onMessage = useEffectEvent(({ origin, source, data }: MessageEvent) => {
    const page = frame.current?.contentWindow;
    if (!page || source !== page || origin !== location.origin) return;
    if (typeof data?.loaded === "string") onAddressChange?.(data.loaded);
    if (typeof data?.navigate !== "string") return;
    const verdict = verdictOn(data.navigate, shouldLoad);
    if (verdict === "load") page.location.replace(data.navigate);
    if (verdict === "handOver") onOtherAddress?.(data.navigate);
  });

  useEffect(() => {
    const listener = (event: MessageEvent) => onMessage(event);
    addEventListener("message", listener);
    return () => removeEventListener("message", listener);
  }, []);

  function onLoad() {
    onLoadEnd?.();
    // The app can't read the document of a page of another origin.
    const shown = frame.current?.contentDocument?.URL;
    if (!shown) return;
    onAddressChange?.(shown);
    const [load] = frame.current?.contentWindow?.performance.getEntriesByType("navigation") ?? [];
    if (load && "responseStatus" in load && Number(load.responseStatus) >= 500) onFailure?.();
  }

  return (
    <iframe
      ref={frame}
      src={address}
      title={label}
      onLoad={onLoad}
      style={{ flex: 1, border: 0 }}
    />
  );
};
