import type { DynamicLinks } from "@/platform/dynamicLinks/types";
import { links } from "@/platform/links";

const isOf = (origin: string, url: string) => url === origin || url.startsWith(`${origin}/`);

export const dynamicLinks: DynamicLinks = {
  async launchLink(origin) {
    const url = await links.launchLink();
    return url && isOf(origin, url) ? url : null;
  },
  onLink: (origin, listener) =>
    links.onLink((url) => {
      if (isOf(origin, url)) listener(url);
    }),
};
