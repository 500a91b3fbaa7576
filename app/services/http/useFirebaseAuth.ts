import { identity } from "@/platform/identity";

/** Not a hook despite its name: API clients call it outside screens too. */
export function useFirebaseAuth() {
  return { getRefreshToken: () => identity.freshToken() };
}

/** What app back-end calls carry; fails when nobody is signed in. */
export async function bearerHeaders() {
  return { Authorization: `Bearer ${await identity.freshToken()}` };
}
