import { Linking } from "react-native";
import type { Links } from "@/platform/links/types";

export const links: Links = {
  launchLink: () => Linking.getInitialURL(),
  onLink(listener) {
    const subscription = Linking.addEventListener("url", ({ url }) => listener(url));
    return () => subscription.remove();
  },
  async open(address) {
    await Linking.openURL(address);
  },
};
