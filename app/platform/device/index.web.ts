import type { Device, PhoneOS } from "@/platform/device/types";
import { secureStore } from "@/platform/secureStore";
import { testPage } from "@/platform/testPage";
import { version } from "../../../package.json";

export const phoneOS: PhoneOS = testPage.phoneOS ?? "android";

export const device: Device = {
  appVersion: version,
  androidApiLevel: phoneOS === "android" ? (testPage.androidApiLevel ?? 34) : 0,
  isDevelopmentBuild: true,
  async uniqueId() {
    const known = await secureStore.get("deviceId");
    if (known) return known;
    const id = crypto.randomUUID();
    await secureStore.set("deviceId", id);
    return id;
  },
};
