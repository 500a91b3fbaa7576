import type { Cookies } from "@/platform/cookies/types";

/** A browser lets no page touch the cookies of the sites in its frames. */
export const cookies: Cookies = { clear() {} };
