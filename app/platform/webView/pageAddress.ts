import { serverOrigin } from "@/platform/serverOrigin";

/** Whether the web view may load an address: https, or the sandbox, which has no certificate. */
export function isPageAddress(address: string): boolean {
  const isSandboxPage = serverOrigin !== "" && address.startsWith(`${serverOrigin}/`);
  return isSandboxPage || /^https:\/\/[^/]/i.test(address);
}
