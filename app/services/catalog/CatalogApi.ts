import { productionConfig } from "@/config/Config";
import { timeouts } from "@/config/timeouts";
import * as paths from "@/services/catalog/endpoints";
import {
  readMegaMenu,
  readSearchAnswer,
  readSuggestions,
  readTopSearches,
} from "@/services/catalog/readAnswers";
import { readProduct } from "@/services/catalog/readProduct";
import type { SearchRequest } from "@/services/catalog/types";
import { Api } from "@/services/http/Api";
import { NOT_SENT } from "@/services/http/problems";
import { answerOf } from "@/services/http/results";
import { isPathSegment } from "@/utils/pathSegment";

/** What the online shop sells. */
export class CatalogApi {
  private api = new Api({ url: productionConfig.API_ECOMMERCE_URL, timeout: timeouts.catalog });

  async searchProducts(request: SearchRequest) {
    return answerOf(await this.api.client.post(paths.SEARCH_PRODUCTS, request), readSearchAnswer);
  }

  async getProduct(productId: string) {
    if (!isPathSegment(productId)) return NOT_SENT;
    return answerOf(await this.api.client.get(paths.GET_PRODUCT(productId)), readProduct);
  }

  /** The suggestions for what has been typed so far. */
  async searchProductsIntelligent({ text }: { text: string }) {
    const response = await this.api.client.post(paths.SEARCH_PRODUCTS_INTELLIGENT, { text });
    return answerOf(response, readSuggestions);
  }

  async getTopSearches() {
    return answerOf(await this.api.client.get(paths.GET_TOP_SEARCHES), readTopSearches);
  }

  async getMegaMenu() {
    return answerOf(await this.api.client.get(paths.GET_MEGA_MENU), readMegaMenu);
  }
}
