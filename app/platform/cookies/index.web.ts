import type { Cookies } from "@/platform/cookies/types";

/** A page can't clear the cookies of other sites, not even of those in its frames. */
export const cookies: Cookies = { clear() {} };
