import type { CartAddress } from "@/services/cart/types";

// `regionApp` sends some of these addresses as JSON texts, so the order of the keys must stay.

const decimal = (value?: number | string) => Number.parseFloat(String(value)) || 0;

function coordinatePair({ geoCoordinates: point }: CartAddress): number[] {
  return point ? [decimal(point.longitude), decimal(point.latitude)] : [];
}

export function shippingAddress(address: CartAddress) {
  return {
    addressId: address.addressId || address.addressName || "",
    addressType: address.addressType || "residential",
    city: address.city || "",
    street: address.street || "",
    number: address.number || "",
    postalCode: address.postalCode || "",
    state: address.state || "",
    country: address.country || "ARG",
    geoCoordinates: coordinatePair(address),
    receiverName: address.receiverName || null,
    isDisposable: true,
  };
}

export function addedAddress(address: CartAddress) {
  const known = shippingAddress(address);
  return {
    addressType: known.addressType,
    addressId: known.addressId,
    city: known.city,
    complement: address.complement || "",
    country: known.country,
    geoCoordinate: known.geoCoordinates,
    isGatedCommunityData: address.isGatedCommunityData || false,
    neighborhood: address.neighborhood || known.city,
    number: known.number,
    postalCode: known.postalCode,
    receiverName: known.receiverName,
    state: known.state,
    street: known.street,
    reference: address.reference || "",
  };
}

export function selectedAddress(address: CartAddress) {
  const known = shippingAddress(address);
  return {
    addressType: known.addressType,
    receiverName: known.receiverName,
    addressId: known.addressId,
    isDisposable: true,
    postalCode: known.postalCode,
    city: known.city,
    state: known.state,
    country: known.country,
    street: known.street,
    number: known.number,
    neighborhood: address.neighborhood || "",
    complement: address.complement || "",
    geoCoordinates: known.geoCoordinates,
  };
}
