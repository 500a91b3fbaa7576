import { parseAddresses, parseRegion } from "@/services/cart/parsePlace";
import { isRecord, recordOf, textOf } from "@/services/http/read";
import type { EcommerceLogin } from "@/services/session/types";

export function readLogin(value: unknown): EcommerceLogin | null {
  const login = readCustomer(recordOf(value));
  return login.sessionToken ? login : null;
}

export function readCustomer(record: Record<string, unknown>): EcommerceLogin {
  const { customerProfile: profile, cart } = record;
  return {
    ...record,
    sessionToken: textOf(record.sessionToken),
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
