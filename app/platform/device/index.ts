import { getAndroidId, getIosIdForVendorAsync, nativeApplicationVersion } from "expo-application";
import { Platform } from "react-native";
import type { Device, PhoneOS } from "@/platform/device/types";

/**
 * The phone whose look and rules apply, also in browsers. Use `Platform.OS` to recognize browsers.
 */
export const phoneOS: PhoneOS = Platform.OS === "ios" ? "ios" : "android";

export const device: Device = {
  appVersion: nativeApplicationVersion ?? "",
  androidApiLevel: Platform.OS === "android" ? Platform.Version : 0,
  isDevelopmentBuild: __DEV__,
  async uniqueId() {
    const id = phoneOS === "ios" ? await getIosIdForVendorAsync() : getAndroidId();
    if (!id) throw new Error("The phone gives no device id now");
    return id;
  },
};
