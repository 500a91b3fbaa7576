import { phoneOS } from "@/platform/device";

/** The bar's height, without the phone's inset below. */
export const containerHeight = phoneOS === "ios" ? 68 : 72;

/** Android raises the round button by this much, iPhones a little less. */
export const scannerElevation = 15;

/** The room that the bar with its button takes at the bottom of a screen. */
export const footerHeight = containerHeight + scannerElevation;
