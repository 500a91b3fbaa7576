import type { FeatureFlag, HomeIcon } from "@/services/features/types";
import { Api } from "@/services/http/Api";
import { isRecord } from "@/services/http/read";

export const APPFEATURE = "/app/feature-flags";

type Features = { kind: "ok"; icons: HomeIcon[]; featureFlags: FeatureFlag[] };

export class FeatureFlagsApi {
  private api = new Api();

  /** Always "ok": without a usable answer the app runs with no features on. */
  async checkFeatureFlags(): Promise<Features> {
    const response = await this.api.client.get(APPFEATURE);
    const data = isRecord(response.data) ? response.data.data : undefined;
    const flags = isRecord(data) ? data.featureFlags : undefined;
    if (!isRecord(data) || !Array.isArray(data.icons) || (!response.ok && !Array.isArray(flags))) {
      return { kind: "ok", icons: [], featureFlags: [] };
    }
    const icons = data.icons.map(({ order, ...icon }) => ({ ...icon, id: order }));
    const featureFlags = Array.isArray(flags) ? flags : [];
    // A failing back end that still lists its features leaves them all on.
    const all = response.ok
      ? featureFlags
      : featureFlags.map((flag) => ({ ...flag, enabled: true }));
    return { kind: "ok", icons, featureFlags: all };
  }
}
