import type { ReactNode } from "react";

type WebViewProps = {
  /** An address that `isPageAddress` accepts. */
  address: string;
  /** Runs in the page after each load. */
  script?: string;
  /** Every end of a load, successful or not. */
  onLoadEnd?: () => void;
  /** A link in the page that is no page itself, such as a phone number. */
  onOtherAddress?: (address: string) => void;
};

/** A web page that fills its parent. */
export type WebViewComponent = (props: WebViewProps) => ReactNode;
