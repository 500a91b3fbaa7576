import { phoneOS } from "@/platform/device";

export const calculatorFrame = {
  secondary: true,
  leftIcon: "back",
  customHeaderHeight: phoneOS === "android" ? 120 : undefined,
} as const;
