import { getAddressDisplayName } from "@/services/delivery/addressNames";
import type { RegionData, ShippingAddress } from "@/services/session/types";
import { setUserLocation } from "@/store/branches/location";
import { setBranchSelected } from "@/store/delivery/geolocation";
import type { AppThunk } from "@/store/store";

export function setLocationFromShippingAddress(
  address: ShippingAddress,
  region: RegionData | undefined,
  addresses: ShippingAddress[] | undefined,
): AppThunk {
  return (dispatch) => {
    const latitude = Number(address.geoCoordinates?.latitude);
    const longitude = Number(address.geoCoordinates?.longitude);
    // Latitude and longitude are never 0 in Argentina, so 0 means that they are unknown.
    if (!latitude || !longitude) return;
    dispatch(setUserLocation({ latitude, longitude }));

    const id = address.addressId || addresses?.[0]?.addressId;
    const name =
      getAddressDisplayName(id, address.street, address.number) ||
      address.receiverName ||
      pickupName(region) ||
      "Domicilio";
    dispatch(setBranchSelected({ name }));
  };
}

/** The middleware writes a missing name as the text "null". */
function pickupName(region: RegionData | undefined) {
  const name = region?.pickupFriendlyName;
  return name === "null" ? undefined : name;
}
