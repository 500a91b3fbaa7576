import type { PhoneOS } from "@/platform/device/types";
import { AppVersionApi } from "@/services/version/AppVersionApi";
import { setAppStatus, setIsInitLoading } from "@/store/core/app";
import type { AppThunk } from "@/store/store";

export function setInitLoading(isLoading: boolean): AppThunk {
  return (dispatch) => {
    dispatch(setIsInitLoading(isLoading));
  };
}

export function checkAppVersion(
  nativeVersion: string,
  logicVersion: string,
  platform: PhoneOS,
): AppThunk<Promise<void>> {
  return async (dispatch) => {
    try {
      const result = await new AppVersionApi().checkVersion(nativeVersion, logicVersion, platform);
      if (result.kind === "ok") dispatch(setAppStatus(result.status));
      else console.error("error", result);
    } catch (error) {
      console.error("error", error);
    }
  };
}
