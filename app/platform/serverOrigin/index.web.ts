import type { ServerOrigin } from "@/platform/serverOrigin/types";

/** The server that the page came from. */
export const serverOrigin: ServerOrigin = location.origin;
