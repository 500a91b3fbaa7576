import { handleFavoriteCategories, openScreen } from "@/components/home/openSection";
import { Constants } from "@/config/constants/Constants";
import { loadStoredUser } from "@/services/user/storedUser";

const { APP_STATES, FB_DYNAMIC_LINKS } = Constants;

/** After a start, a link waits this long for the first screen. */
const START_MS = 1000;

export type Arrival = typeof APP_STATES.BACKGROUND | typeof APP_STATES.QUIT_STATE;

const login = () => openScreen("Login");

const destinations: Record<string, { guest: () => void; user: () => void } | undefined> = {
  [FB_DYNAMIC_LINKS.COUPONS]: { guest: login, user: () => openScreen("MyCoupons") },
  [FB_DYNAMIC_LINKS.FAVORTIO_DEL_MES]: { guest: login, user: handleFavoriteCategories },
  [FB_DYNAMIC_LINKS.SCANNER]: {
    guest: () => openScreen("ScannerScreenGuest"),
    user: () => openScreen("ScannerScreen"),
  },
  [FB_DYNAMIC_LINKS.TICKETS]: { guest: login, user: () => openScreen("MyTickets") },
};

export function useContextNotifications() {
  async function handleRoutingDynamicLinks({ url }: { url: string }, arrival: Arrival) {
    const destination = destinations[url];
    if (!destination) return;
    const go = (await loadStoredUser()) ? destination.user : destination.guest;
    if (arrival === APP_STATES.QUIT_STATE) setTimeout(go, START_MS);
    else go();
  }

  return { handleRoutingDynamicLinks };
}
