import { phoneOS } from "@/platform/device";

const ubuntu = {
  regular: phoneOS === "ios" ? "Ubuntu-Medium" : "Ubuntu-Regular",
  medium: "Ubuntu-Medium",
  light: "Ubuntu-Light",
  italic: "Ubuntu-Italic",
  bold: "Ubuntu-Bold",
};

export const fonts = { ubuntu };
