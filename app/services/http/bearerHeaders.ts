import { identity } from "@/platform/identity";
import { sessionNumber } from "@/utils/sessionNumber";

/** What app back-end calls carry; fails when nobody is signed in, or no longer. */
export async function bearerHeaders() {
  const session = sessionNumber();
  const token = await identity.getRefreshToken();
  if (session !== sessionNumber()) throw new Error("The user logged out meanwhile");
  return { Authorization: `Bearer ${token}` };
}
