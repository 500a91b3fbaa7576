import { type TurboModule, TurboModuleRegistry } from "react-native";
import type { Cookies } from "@/platform/cookies/types";

type Networking = TurboModule & { clearCookies(done: () => void): void };

/** Clears the cookies of web views too. On iOS this needs `incognito` in `WebView`. */
export const cookies: Cookies = {
  clear: () => TurboModuleRegistry.get<Networking>("Networking")?.clearCookies(() => {}),
};
