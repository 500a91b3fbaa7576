import type { EcommerceLogin, RegionData, ShippingAddress } from "@/services/session/types";

type LoginAddress = { shippingAddress: ShippingAddress; regionCustomData?: RegionData };

/** Where the online shop delivers to this customer; null unless the place can be found on a map. */
export function extractShippingAddressFromLogin(login: EcommerceLogin | null): LoginAddress | null {
  const { regionCustomData, shippingAddresses } = login?.cart ?? {};
  const shippingAddress = regionCustomData?.shippingAddress ?? shippingAddresses?.[0];
  const { latitude, longitude } = shippingAddress?.geoCoordinates ?? {};
  return shippingAddress && isWithin(90, latitude) && isWithin(180, longitude)
    ? { shippingAddress, regionCustomData }
    : null;
}

/** Zero and an empty text stand for a coordinate that nobody knows. */
function isWithin(limit: number, degrees: number | string | undefined): boolean {
  return Boolean(degrees) && Math.abs(Number(degrees)) <= limit;
}
