import { type TurboModule, TurboModuleRegistry } from "react-native";
import type { Cookies } from "@/platform/cookies/types";

type Networking = TurboModule & { clearCookies(done: () => void): void };

/** Clears web views' cookies too. An iPhone's `WebView` without `incognito` would keep them. */
export const cookies: Cookies = {
  clear: () => TurboModuleRegistry.get<Networking>("Networking")?.clearCookies(() => {}),
};
