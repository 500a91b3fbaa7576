import { Asset } from "expo-asset";
import type { Fonts } from "@/platform/fonts/types";

const files = {
  "Ubuntu-Regular": require("@expo-google-fonts/ubuntu/400Regular/Ubuntu_400Regular.ttf"),
  "Ubuntu-Medium": require("@expo-google-fonts/ubuntu/500Medium/Ubuntu_500Medium.ttf"),
  "Ubuntu-Bold": require("@expo-google-fonts/ubuntu/700Bold/Ubuntu_700Bold.ttf"),
  "Ubuntu-Light": require("@expo-google-fonts/ubuntu/300Light/Ubuntu_300Light.ttf"),
  "Ubuntu-Italic": require("@expo-google-fonts/ubuntu/400Regular_Italic/Ubuntu_400Regular_Italic.ttf"),
};

/** Fetched at once; the others when a text first needs them. */
const NEEDED_FIRST = ["Ubuntu-Regular", "Ubuntu-Medium", "Ubuntu-Bold"];

export const fonts: Fonts = {
  register() {
    for (const [name, file] of Object.entries(files)) {
      const face = new FontFace(name, `url(${Asset.fromModule(file).uri})`, {
        display: "block",
        // Each face is one weight: a style that also asks for one must not embolden it.
        weight: "1 1000",
      });
      document.fonts.add(face);
      if (NEEDED_FIRST.includes(name)) face.load();
    }
  },
};
