import { ScannerApi } from "@/services/branches/ScannerApi";
import { setErrorScanner, setIsLoadingScanner, setScannedProduct } from "@/store/branches/scanner";
import { newestOnly } from "@/store/lateAnswers";

export const getProduct = (branchId: string, ean: string) =>
  newestOnly("product", async (send) => {
    send(setIsLoadingScanner(true));
    send(setScannedProduct(null));
    const answer = await new ScannerApi().getScannerProduct(branchId, ean);
    const product = answer.kind === "ok" ? answer.product : null;
    send(setScannedProduct(product));
    send(setErrorScanner(!product && answer.kind !== "not-found"));
    send(setIsLoadingScanner(false));
    return product;
  });
