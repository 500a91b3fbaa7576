import { useEffect, useState } from "react";
import { blobOf } from "@/platform/files/blobOf.web";
import type { PdfViewComponent } from "@/platform/pdf/types";

export const PdfView: PdfViewComponent = ({ url, label, fallback }) => {
  const [address, setAddress] = useState<string>();

  useEffect(() => {
    const made = addressOf(url);
    setAddress(made);
    if (made) return () => URL.revokeObjectURL(made);
  }, [url]);

  // In a browser without a PDF viewer, a frame would download the file unasked.
  if (!navigator.pdfViewerEnabled) return fallback;
  if (!address) return null;
  return <iframe src={`${address}#toolbar=0&view=FitH`} title={label} style={FILL} />;
};

function addressOf(url: string) {
  try {
    return URL.createObjectURL(blobOf(url, "application/pdf"));
  } catch {
    console.error("The PDF could not be shown");
  }
}

const FILL = { flex: 1, border: 0 };
