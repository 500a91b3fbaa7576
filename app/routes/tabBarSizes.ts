import { phoneOS } from "@/platform/device";

/** The bar's height, without the phone's inset below. */
export const containerHeight = phoneOS === "ios" ? 68 : 72;

export const scannerElevation = 15;

export const footerHeight = containerHeight + scannerElevation;
