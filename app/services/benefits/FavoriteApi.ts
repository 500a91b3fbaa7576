import {
  readCategories,
  readChosenFavorite,
  readRecentFavorites,
  readSubcategories,
} from "@/services/benefits/readFavorites";
import type { FavoriteId } from "@/services/benefits/types";
import { Api } from "@/services/http/Api";
import { NOT_SENT } from "@/services/http/problems";
import { textOf } from "@/services/http/read";
import { answerOf, outcomeOf } from "@/services/http/results";
import { isPathSegment, pathSegment } from "@/utils/pathSegment";

const CATEGORIES = "/app/favorite/categories";
const FAVORITES = "/app/favorite/subcategory";
const FAVORITE = "app/favorite/user";
const BENEFIT = "app/favorite/benefit";
const TOPFAVORITES = "app/favorite/topFavCategories";
const LASTFAVORITES = "app/favorite/last-three-subcategories";

const ACTIVATION_REFUSED = [441, 442];

export class FavoriteApi {
  private api = new Api();

  getFavorite() {
    return this.read(`${FAVORITE}/favorite`, readChosenFavorite);
  }

  getCategories() {
    return this.read(CATEGORIES, readCategories);
  }

  async getFavorites(categoryId: FavoriteId) {
    if (!isPathSegment(String(categoryId))) return NOT_SENT;
    return this.read(`${FAVORITES}/${pathSegment(categoryId)}`, readSubcategories);
  }

  getTopSubCategories() {
    return this.read(TOPFAVORITES, readSubcategories);
  }

  getLastFavorites() {
    return this.read(LASTFAVORITES, readRecentFavorites);
  }

  /** Guests may ask too. */
  async getFavoriteBenefit() {
    return answerOf(await this.api.client.get(BENEFIT), ({ data }) => textOf(data) || null);
  }

  async linkFavorite(subcategoryId: FavoriteId) {
    const response = await this.api.client.post(FAVORITE, { subcategoryId }, { asUser: true });
    if (!ACTIVATION_REFUSED.includes(response.status ?? 0)) return outcomeOf(response);
    return { kind: "custom-error", error: { type: "coupon-activation" } } as const;
  }

  private async read<Data>(path: string, parse: (data: unknown) => Data) {
    return answerOf(await this.api.client.get(path, { asUser: true }), ({ data }) => parse(data));
  }
}
