import { serverOrigin } from "@/platform/serverOrigin";

export function isPageAddress(address: string): boolean {
  const isSandboxPage = serverOrigin !== "" && address.startsWith(`${serverOrigin}/`);
  return isSandboxPage || /^https:\/\/[^/]/i.test(address);
}

export function verdictOn(
  address: string,
  shouldLoad?: (address: string) => boolean,
): "load" | "stay" | "handOver" {
  if (shouldLoad && !shouldLoad(address)) return "stay";
  const isPage = shouldLoad ? /^https?:\/\/[^/]/i.test(address) : isPageAddress(address);
  return isPage ? "load" : "handOver";
}
