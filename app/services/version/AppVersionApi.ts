import type { PhoneOS } from "@/platform/device/types";
import { Api } from "@/services/http/Api";
import { type Problem, problemOf } from "@/services/http/problems";
import type { VersionStatus } from "@/services/version/types";

export const APP_VERSION = "/app/check_version";

type Result = { kind: "ok"; status: VersionStatus } | Problem;

export class AppVersionApi {
  private api = new Api();

  async checkVersion(
    nativeVersion: string,
    logicVersion: string,
    platform: PhoneOS,
  ): Promise<Result> {
    const params = { nativeVersion, logicVersion, platform };
    const response = await this.api.client.get<VersionStatus>(APP_VERSION, { params });
    if (!response.ok) return problemOf(response);
    return response.data ? { kind: "ok", status: response.data } : { kind: "bad-data" };
  }
}
