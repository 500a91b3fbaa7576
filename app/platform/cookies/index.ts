import { type TurboModule, TurboModuleRegistry } from "react-native";
import type { Cookies } from "@/platform/cookies/types";

type Networking = TurboModule & { clearCookies(done: () => void): void };

/** Web views keep their cookies with those of the app's own calls: on iPhones `WebView` sees to it. */
export const cookies: Cookies = {
  clear: () => TurboModuleRegistry.get<Networking>("Networking")?.clearCookies(() => {}),
};
