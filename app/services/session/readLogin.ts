import { parseAddresses, parseRegion } from "@/services/cart/parsePlace";
import { isRecord, textOf } from "@/services/http/read";
import type { EcommerceLogin } from "@/services/session/types";

/** An answered or stored login, kept whole. Nothing without the session that it is about. */
export function readLogin(login: unknown): EcommerceLogin | null {
  if (!isRecord(login) || !textOf(login.sessionToken)) return null;
  const { customerProfile: profile, cart } = login;
  return {
    ...login,
    sessionToken: textOf(login.sessionToken),
    customerProfile: isRecord(profile) ? readProfile(profile) : undefined,
    cart: isRecord(cart)
      ? {
          ...cart,
          regionCustomData: parseRegion(cart.regionCustomData) ?? undefined,
          shippingAddresses: parseAddresses(cart.shippingAddresses),
        }
      : undefined,
  };
}

function readProfile(profile: Record<string, unknown>) {
  const text = (name: string) => textOf(profile[name]) || undefined;
  return {
    ...profile,
    userId: text("userId"),
    norvaleEmployee: profile.norvaleEmployee === true,
    document: text("document"),
    firstName: text("firstName"),
    lastName: text("lastName"),
    email: text("email"),
  };
}
