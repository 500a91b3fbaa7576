import { type TurboModule, TurboModuleRegistry } from "react-native";
import type { Cookies } from "@/platform/cookies/types";

type Networking = TurboModule & { clearCookies(done: () => void): void };

/** Also clears web views' cookies, which are the app's: on iOS through `sharedCookiesEnabled`. */
export const cookies: Cookies = {
  clear: () => TurboModuleRegistry.get<Networking>("Networking")?.clearCookies(() => {}),
};
