/** Pages come over https; only the sandbox of a local build has no certificate. */
export function isPageOf(sandboxOrigin: string | undefined, address: string): boolean {
  const isSandboxPage = Boolean(sandboxOrigin) && address.startsWith(`${sandboxOrigin}/`);
  return isSandboxPage || /^https:\/\/[^/]/i.test(address);
}
