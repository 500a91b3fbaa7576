import { oneOf, payloadOf, readProduct } from "@/services/branches/readAnswers";
import { Api } from "@/services/http/Api";
import { isRecord, recordOf, textOf } from "@/services/http/read";
import { isPathSegment, pathSegment } from "@/utils/pathSegment";

const SCANNER = "/app/scanner/product";

const NOT_FOUND = { kind: "not-found" } as const;

export class ScannerApi {
  private client = new Api().client;

  async getScannerProduct(branchId: string, ean: string) {
    if (!branchId || !isPathSegment(ean)) return NOT_FOUND;
    const response = await this.client.get(SCANNER, { params: { branchId, ean } });
    // A success without a product says no more than that.
    if (response.ok && isRecord(response.data) && !response.data.data) return NOT_FOUND;
    return payloadOf(response, oneOf(readProduct), (product) => ({ product }));
  }

  /** The product's name, which is the same in every branch. */
  async getScannerProductScanner(ean: string) {
    if (!isPathSegment(ean)) return NOT_FOUND;
    const response = await this.client.get(`${SCANNER}/${pathSegment(ean)}`);
    const readName = (data: unknown) => textOf(recordOf(data).art_description) || undefined;
    return payloadOf(response, readName, (data) => ({ data }));
  }
}
