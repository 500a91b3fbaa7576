import { Platform } from "react-native";

const ubuntu = {
  regular: Platform.OS === "ios" ? "Ubuntu-Medium" : "Ubuntu-Regular",
  medium: "Ubuntu-Medium",
  light: "Ubuntu-Light",
  italic: "Ubuntu-Italic",
  bold: "Ubuntu-Bold",
};

export const fonts = { ubuntu };
