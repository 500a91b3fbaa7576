import type { OpenAppSettings } from "@/platform/appSettings/types";

export const openAppSettings: OpenAppSettings = () =>
  console.warn("A page cannot open the browser's settings");
