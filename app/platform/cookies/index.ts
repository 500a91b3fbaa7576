import { type TurboModule, TurboModuleRegistry } from "react-native";
import type { Cookies } from "@/platform/cookies/types";

type Networking = TurboModule & { clearCookies(done: () => void): void };

/** Clears web views' cookies only on Android. On iPhones, web views use `incognito` instead. */
export const cookies: Cookies = {
  clear: () => TurboModuleRegistry.get<Networking>("Networking")?.clearCookies(() => {}),
};
