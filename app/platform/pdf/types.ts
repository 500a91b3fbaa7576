import type { ReactNode } from "react";

/** Fills its parent with the PDF of a Base64 data address; one that can't be read leaves it empty. */
export type PdfViewComponent = (props: {
  url: string;
  label: string;
  /** Shown by browsers that have no viewer. */
  fallback: ReactNode;
}) => ReactNode;
