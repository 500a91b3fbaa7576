import type { Position } from "@/platform/position/types";
import {
  favoritesFirst,
  listOf,
  oneOf,
  payloadOf,
  readBranch,
  readChoice,
} from "@/services/branches/readAnswers";
import { Api } from "@/services/http/Api";
import { outcomeOf } from "@/services/http/results";

const BRANCHS = "/app/branches";
const SEARCH_BRANCHES = "/app/branches/search";
const LAST_SEEKS = "/app/branches/last_seeks";
const FAVORITE_BRANCH = "/app/branches/favorite";
const NEARBY = "/app/branches/nearby";

export class BranchesApi {
  private client = new Api().client;

  getBranches(
    province: string | null,
    locality: string | null,
    isAuth: boolean,
    type: string | null,
  ) {
    return this.branchesAt(BRANCHS, { province, locality, type }, isAuth);
  }

  searchBranches(address: string, isAuth: boolean, type?: string) {
    return this.branchesAt(SEARCH_BRANCHES, { address, type }, isAuth);
  }

  getNearbyBranches(isAuth: boolean, { latitude, longitude }: Position, isPriceList = false) {
    return this.branchesAt(NEARBY, { latitude, longitude, isPriceList }, isAuth);
  }

  async getLastSeeks() {
    return payloadOf(await this.client.get(LAST_SEEKS, { asUser: true }), listOf(readChoice));
  }

  async selectBranch(number: number) {
    const body = { branchId: String(number) };
    return outcomeOf(await this.client.post(LAST_SEEKS, body, { asUser: true }));
  }

  async setFavoriteBranch(number: number, favorite: boolean) {
    const body = { branch: String(number), favorite };
    const response = await this.client.patch(FAVORITE_BRANCH, body, { asUser: true });
    return payloadOf(response, oneOf(readChoice));
  }

  /** Null for a user without a favourite. */
  async getFavoriteBranch() {
    const response = await this.client.get(FAVORITE_BRANCH, { asUser: true });
    return payloadOf(response, (data) => oneOf(readChoice)(data) ?? null);
  }

  private async branchesAt(path: string, params: object, asUser: boolean) {
    return payloadOf(await this.client.get(path, { params, asUser }), (data) => {
      const branches = listOf(readBranch)(data);
      return branches && favoritesFirst(branches);
    });
  }
}
