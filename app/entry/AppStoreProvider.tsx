import { createContext, type ReactNode, useContext, useEffect, useEffectEvent } from "react";
import { usePushNotifications } from "@/components/home/usePushNotifications";
import { Constants } from "@/config/constants/Constants";
import { settings } from "@/config/settings";
import { useAppState } from "@/entry/useAppState";
import { useContextNotifications } from "@/entry/useContextNotifications";
import { useUpdateDialog } from "@/entry/useUpdateDialog";
import { appEvents } from "@/platform/appEvents";
import { dynamicLinks } from "@/platform/dynamicLinks";
import { getFeatureFlags } from "@/store/core/featureFlags.thunks";
import type { store } from "@/store/store";

type AppStore = typeof store;

const AppStoreContext = createContext<AppStore | null>(null);

type Props = { appStore: AppStore; setModalBlock: (block: boolean) => void; children: ReactNode };

/** Runs the app-wide work of a start and offers the store to the screens. */
export function AppStoreProvider({ appStore, setModalBlock, children }: Props) {
  const notifications = usePushNotifications();
  const { handleRoutingDynamicLinks } = useContextNotifications();

  const start = useEffectEvent(() => {
    notifications.obtainPermission();
    notifications.notificationForegroundListener();
    notifications.notificationBackgroundListener();
    notifications.notificationQuitStateListener();
    appStore.dispatch(getFeatureFlags());
    appEvents.allowAdvertiserTracking();
  });

  const followLinks = useEffectEvent(() => {
    const { BACKGROUND, QUIT_STATE } = Constants.APP_STATES;
    const origin = settings.dynamicLinkOrigin;
    dynamicLinks.launchLink(origin).then((url) => {
      if (url) handleRoutingDynamicLinks({ url }, QUIT_STATE);
    });
    return dynamicLinks.onLink(origin, (url) => handleRoutingDynamicLinks({ url }, BACKGROUND));
  });

  useAppState();
  useEffect(() => start(), []);
  useUpdateDialog(setModalBlock);
  useEffect(() => followLinks(), []);

  return <AppStoreContext value={appStore}>{children}</AppStoreContext>;
}

export function useAppStore(): AppStore {
  const store = useContext(AppStoreContext);
  if (!store) throw new Error("useAppStore must be used within AppStoreProvider");
  return store;
}
