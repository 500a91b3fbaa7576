import { identity } from "@/platform/identity";

/** No React hook, whatever its name says. The token is a new one each time; without a user it fails. */
export function useFirebaseAuth() {
  return { getRefreshToken: () => identity.getRefreshToken() };
}
