import { ScannerApi } from "@/services/branches/ScannerApi";
import { setIsLoadingScanner, setScannedProduct } from "@/store/branches/scanner";
import { newestOnly } from "@/store/lateAnswers";

/** Looks a price up; a lookup that finds nothing or fails leaves no product. */
export const getProduct = (branchId: string, ean: string) =>
  newestOnly("product", async (send) => {
    send(setIsLoadingScanner(true));
    send(setScannedProduct(null));
    const answer = await new ScannerApi().getScannerProduct(branchId, ean);
    if (answer.kind === "ok") send(setScannedProduct(answer.data));
    send(setIsLoadingScanner(false));
  });
