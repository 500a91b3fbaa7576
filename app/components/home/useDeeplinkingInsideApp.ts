import { isSignedIn, openOutsideSection, openSection } from "@/components/home/openSection";
import { AUTH_ROUTES, GUEST_ROUTES } from "@/routes/names";
import { openOutside } from "@/utils/openLink";

const { LOGIN, QUESTION_GUEST, FEEDBACK_GUEST } = GUEST_ROUTES;

const forGuests = new Map<string, string>([
  [AUTH_ROUTES.MY_COUPONS, LOGIN],
  [AUTH_ROUTES.FAVORITE_CATEGORIES, LOGIN],
  [AUTH_ROUTES.MY_TICKETS, LOGIN],
  [AUTH_ROUTES.PROFILE, LOGIN],
  [AUTH_ROUTES.NOTIFICATIONS, LOGIN],
  [AUTH_ROUTES.SURPRISE_COUPON, LOGIN],
  [AUTH_ROUTES.SAVINGS, LOGIN],
  [AUTH_ROUTES.QUESTIONS, QUESTION_GUEST],
  [AUTH_ROUTES.FEEDBACK, FEEDBACK_GUEST],
]);

export function useDeeplinkingInsideApp() {
  return { deeplinkingProcess };
}

/** Follows a banner or a notification to its address or, without an address, to its section. */
export async function deeplinkingProcess(url?: string, path?: string): Promise<void> {
  if (url) return openOutside(url);
  if (!path || openOutsideSection(path)) return;
  await openSection(isSignedIn() ? path : (forGuests.get(path) ?? path));
}
