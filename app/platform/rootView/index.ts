import type { RootView } from "@/platform/rootView/types";

export const rootView: RootView = { draw: () => {} };
