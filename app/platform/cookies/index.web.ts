import type { Cookies } from "@/platform/cookies/types";

/** A page can't clear the cookies of other sites. */
export const cookies: Cookies = { clear() {} };
