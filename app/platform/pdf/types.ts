import type { ReactNode } from "react";

/** Fills its parent with the PDF of a Base64 data URL. */
export type PdfViewComponent = (props: {
  url: string;
  label: string;
  /** Shown in browsers without a PDF viewer. */
  fallback: ReactNode;
}) => ReactNode;
