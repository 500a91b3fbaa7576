import { useEffect, useEffectEvent, useImperativeHandle, useRef } from "react";
import { chatDocument, quoted, widgetOnlyPolicy } from "@/platform/chatFrame/chatPage";
import type { ChatFrameComponent } from "@/platform/chatFrame/types";

/** Runs only scripts that the app sends, and reports links to the app instead of following them. */
const BRIDGE = `<script>
  const app = parent.parent;
  window.postToApp = (text) => app.postMessage({ text }, "*");
  addEventListener("message", ({ source, data }) => {
    if (source === app) new Function(data)();
  });
  addEventListener("click", (event) => {
    const link = event.target.closest?.("a[href]");
    if (!link || event.defaultPrevented) return;
    event.preventDefault();
    if (link.getAttribute("href").startsWith("#")) return;
    app.postMessage({ address: link.href }, "*");
  });
</script>`;

/** The document around the chat's frame. Only an outer policy can limit where the frame goes. */
function fence(widgetHost: string, label: string) {
  const page = chatDocument(widgetHost) + BRIDGE;
  return `<!doctype html>${widgetOnlyPolicy(widgetHost)}
    <iframe sandbox="allow-scripts" title=${quoted(label)} srcdoc=${quoted(page)}
      style="position: fixed; inset: 0; width: 100%; height: 100%; border: 0"></iframe>`;
}

export const ChatFrame: ChatFrameComponent = ({ ref, label, widgetHost, ...props }) => {
  const frame = useRef<HTMLIFrameElement>(null);
  const chat = () => frame.current?.contentDocument?.querySelector("iframe");
  // The sandboxed frame has no origin that could stand here in place of "*".
  const inject = (script: string) => chat()?.contentWindow?.postMessage(script, "*");
  useImperativeHandle(ref, () => ({ inject }));

  const onMessage = useEffectEvent(({ source, data }: MessageEvent) => {
    if (!source || source !== chat()?.contentWindow) return;
    if (typeof data?.text === "string") props.onMessage(data.text);
    if (typeof data?.address === "string") props.onOtherAddress(data.address);
  });

  useEffect(() => {
    const listener = (event: MessageEvent) => onMessage(event);
    addEventListener("message", listener);
    return () => removeEventListener("message", listener);
  }, []);

  function start() {
    // A second load means that another page, or the browser's error page, has replaced the chat.
    chat()?.addEventListener("load", () => props.onLost());
    inject(props.script);
  }

  return (
    <iframe
      ref={frame}
      title={label}
      srcDoc={fence(widgetHost, label)}
      onLoad={start}
      style={{ flex: 1, border: 0 }}
    />
  );
};
