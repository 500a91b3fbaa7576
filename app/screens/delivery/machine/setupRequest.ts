import type { AddressToSave } from "@/screens/delivery/machine/types";
import { sanitizePostalCode } from "@/services/delivery/addressFields";
import type { DeliverySetupRequest, GatedCommunityData } from "@/services/delivery/types";

export function setupRequest(address: AddressToSave): DeliverySetupRequest {
  return {
    shippingAddress: {
      addressType: "residential",
      city: address.city,
      complement: address.complement || address.floor || address.closedNeighborhood?.floor || "",
      neighborhood: address.neighborhood,
      number: address.number,
      postalCode: sanitizePostalCode(address.postalCode),
      receiverName: address.receiverName || "usuario",
      reference: address.reference,
      state: address.state,
      street: address.street,
      country: address.country || "ARG",
      geoCoordinates: address.geoCoordinates,
      pickUpFriendlyName: address.pickUpFriendlyName || address.receiverName || undefined,
      addressId: address.addressName || undefined,
      addressLabel: address.addressLabel || undefined,
      ...gatedCommunity(address),
    },
  };
}

function gatedCommunity(address: AddressToSave) {
  const { closedNeighborhood: closed, gatedCommunityData: saved } = address;
  if (!closed && isFilled(saved)) {
    return { isGatedCommunityData: true, gatedCommunityData: saved } as const;
  }
  if (!closed?.isClosedNeighborhood) return {};
  const typed = {
    gatedCommunityNeighborhood: address.neighborhood ?? "",
    gatedCommunityStreet: closed.streetAndNumber,
    gatedCommunityNumber: closed.sector ?? address.number,
  };
  return {
    isGatedCommunityData: true,
    gatedCommunityData: isFilled(typed) ? typed : undefined,
  } as const;
}

function isFilled(data: GatedCommunityData | undefined) {
  return Object.values(data ?? {}).some(Boolean);
}
