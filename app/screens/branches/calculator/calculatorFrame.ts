import { phoneOS } from "@/platform/device";

/** The header of the calculator's screens. */
export const calculatorFrame = {
  secondary: true,
  leftIcon: "back",
  customHeaderHeight: phoneOS === "android" ? 120 : undefined,
} as const;
