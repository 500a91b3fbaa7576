import { createContext, type ReactNode, useContext, useEffect } from "react";
import { Constants } from "@/config/constants/Constants";
import { device, phoneOS } from "@/platform/device";
import { getFeatureFlags } from "@/store/core/featureFlags.thunks";
import { checkAppVersion } from "@/store/core/version.thunks";
import type { store } from "@/store/store";

type AppStore = typeof store;

const AppStoreContext = createContext<AppStore | null>(null);

type Props = { appStore: AppStore; setModalBlock: (block: boolean) => void; children: ReactNode };

/** Runs the app-wide work of a start and offers the store to the screens. */
export function AppStoreProvider({ appStore, children }: Props) {
  useEffect(() => {
    appStore.dispatch(getFeatureFlags());
    appStore.dispatch(checkAppVersion(device.appVersion, Constants.APP_VERSION, phoneOS));
  }, [appStore]);
  return <AppStoreContext value={appStore}>{children}</AppStoreContext>;
}

export function useAppStore(): AppStore {
  const store = useContext(AppStoreContext);
  if (!store) throw new Error("useAppStore must be used within AppStoreProvider");
  return store;
}
