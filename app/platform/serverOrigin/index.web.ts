import type { ServerOrigin } from "@/platform/serverOrigin/types";

export const serverOrigin: ServerOrigin = location.origin;
