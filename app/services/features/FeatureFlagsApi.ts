import type { FeatureFlag, HomeIcon } from "@/services/features/types";
import { Api } from "@/services/http/Api";
import { dataOf, isRecord } from "@/services/http/read";

export const APPFEATURE = "/app/feature-flags";

type Features = { kind: "ok"; icons: HomeIcon[]; featureFlags: FeatureFlag[] };

type SentIcon = Omit<HomeIcon, "id"> & { order: number };

const isIcon = (value: unknown): value is SentIcon => isRecord(value);
const isFlag = (value: unknown): value is FeatureFlag => isRecord(value);

export class FeatureFlagsApi {
  private api = new Api();

  /** Always "ok": without a usable answer the app runs with no features on. */
  async checkFeatureFlags(): Promise<Features> {
    const { ok, data: body } = await this.api.client.get(APPFEATURE);
    const data = dataOf(body);
    const { icons, featureFlags } = isRecord(data) ? data : {};
    if (!Array.isArray(icons) || (!ok && !Array.isArray(featureFlags))) {
      return { kind: "ok", icons: [], featureFlags: [] };
    }
    const flags = Array.isArray(featureFlags) ? featureFlags.filter(isFlag) : [];
    return {
      kind: "ok",
      icons: icons.filter(isIcon).map(({ order, ...icon }) => ({ ...icon, id: order })),
      // A failing back end that still lists its features leaves them all on.
      featureFlags: ok ? flags : flags.map((flag) => ({ ...flag, enabled: true })),
    };
  }
}
