import { BannersApi } from "@/services/home/BannersApi";
import { setIsLoading } from "@/store/core/app";
import { setBanners, setErrorBanners } from "@/store/home/banner";
import type { AppThunk } from "@/store/store";

export function getBanners(): AppThunk<Promise<void>> {
  return async (dispatch) => {
    dispatch(setIsLoading(true));
    const result = await new BannersApi().getBanners();
    dispatch(setBanners(result.kind === "ok" ? result.data : []));
    dispatch(setErrorBanners(result.kind !== "ok"));
    dispatch(setIsLoading(false));
  };
}
