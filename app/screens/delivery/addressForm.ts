import type { LatLng } from "@/platform/map/types";
import type { WrittenAddress } from "@/screens/delivery/machine/types";
import { sanitizePostalCode, stateValidation } from "@/services/delivery/addressFields";
import { getAddressDisplayName } from "@/services/delivery/addressNames";
import { isPlaceDetails, placeComponent, type SelectedPlace } from "@/services/delivery/places";

export type AddressFields = {
  label: string;
  province: string;
  location: string;
  street: string;
  number: string;
  postalCode: string;
  floor: string;
  /** The address lies in a gated community, which the next three fields describe. */
  private: boolean;
  neighborhood: string;
  plot: string;
  sector: string;
  /**
   * The house's own position, if known. The middle of a street or town may be far away, so it isn't
   * used.
   */
  geoCoordinates?: LatLng;
};

export type InputName = Exclude<keyof AddressFields, "label" | "private" | "geoCoordinates">;

/** The fields of a postal address. The form locks those that the chosen place has filled in. */
export const POSTAL_INPUTS: InputName[] = [
  "province",
  "location",
  "street",
  "number",
  "postalCode",
];

export const GATED_INPUTS: InputName[] = ["neighborhood", "plot", "sector"];

export const OPTIONAL_INPUTS: InputName[] = ["floor", "sector"];

export function extractAddressFields(place: SelectedPlace["fullAddress"]): AddressFields {
  if (!place || isPlaceDetails(place)) {
    const location = placeComponent(place, "locality");
    const number = placeComponent(place, "street_number");
    const position = place?.geometry.location;
    return {
      label: "",
      province: placeComponent(place, "administrative_area_level_1"),
      location,
      street: placeComponent(place, "route"),
      number,
      postalCode: placeComponent(place, "postal_code"),
      floor: "",
      private: false,
      neighborhood: location || placeComponent(place, "neighborhood"),
      plot: "",
      sector: "",
      geoCoordinates:
        number && position ? { latitude: position.lat, longitude: position.lng } : undefined,
    };
  }
  const { closedNeighborhood: closed, gatedCommunityData: gated } = place;
  return {
    label: getAddressDisplayName(place.addressName, place.street, place.number),
    province: place.state ?? "",
    location: place.city,
    street: place.street,
    number: place.number,
    postalCode: place.postalCode,
    floor: place.complement || closed?.floor || "",
    private: Boolean(closed || gated),
    neighborhood: place.neighborhood || place.city,
    plot: closed?.streetAndNumber || gated?.gatedCommunityStreet || "",
    sector: closed?.sector || gated?.gatedCommunityNumber || "",
  };
}

export function addressOfForm(fields: AddressFields, receiverName: string): WrittenAddress {
  const { location: city, street, number, floor, sector, geoCoordinates } = fields;
  return {
    city,
    number,
    street,
    country: "ARG",
    postalCode: sanitizePostalCode(fields.postalCode),
    state: stateValidation(fields.province),
    neighborhood: fields.private ? fields.neighborhood : city,
    geoCoordinates,
    closedNeighborhood: fields.private
      ? { streetAndNumber: fields.plot, city, isClosedNeighborhood: true, floor, sector }
      : undefined,
    addressLabel: fields.label || `${street} ${number}`,
    receiverName,
    floor: floor || undefined,
  };
}
