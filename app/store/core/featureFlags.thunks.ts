import { FeatureFlagsApi } from "@/services/features/FeatureFlagsApi";
import {
  setFeatureFlags,
  setFlagsError,
  setFlagsLoading,
  setIcons,
} from "@/store/core/appFeatures";
import { ensureMiddlewareServiceToken } from "@/store/session/middlewareToken";
import type { AppThunk } from "@/store/store";

const DROPPED_ICON = "Calculadora de compras";

export function getFeatureFlags(): AppThunk<Promise<void>> {
  return async (dispatch) => {
    dispatch(setFlagsLoading());
    try {
      const { icons, featureFlags } = await new FeatureFlagsApi().checkFeatureFlags();
      dispatch(setIcons({ icons: icons.filter((icon) => icon.title !== DROPPED_ICON) }));
      dispatch(setFeatureFlags({ featureFlags }));
      await dispatch(ensureMiddlewareServiceToken());
    } catch {
      dispatch(setFlagsError("Ocurrió un error al cargar los iconos"));
    }
  };
}
