import { randomUUID } from "node:crypto";
import { cartOf } from "../cart/carts";
import { placeOf } from "../cart/place";
import type { Address, Person } from "../data/people";
import { refuse } from "../http";
import type { LatLng } from "../map/geometry";
import { personWith } from "../people";

type Texts<Name extends string> = Record<Name, string>;

export type Coordinates = Record<keyof LatLng, number | string>;

export type SentAddress = Texts<"street" | "number" | "city" | "state" | "postalCode"> &
  Texts<"complement" | "receiverName"> &
  Partial<Texts<"addressId" | "addressLabel" | "neighborhood" | "reference">> &
  Partial<Pick<Address, "isGatedCommunityData" | "gatedCommunityData">> & {
    geoCoordinates: Coordinates;
  };

const newId = () => randomUUID().replaceAll("-", "");

export function positionOf({ latitude, longitude }: Coordinates): LatLng {
  return { latitude: Number(latitude), longitude: Number(longitude) };
}

/** Puts the address first in the book, in place of its earlier entry. */
export function saveAddress(person: Person, sent: SentAddress): Address {
  const { street, number, complement, city, state, postalCode, receiverName } = sent;
  const known = person.addresses.find((one) =>
    sent.addressId
      ? one.addressId === sent.addressId
      : one.street === street &&
        one.number === number &&
        one.city === city &&
        one.complement === complement,
  );
  const address: Address = {
    ...{ street, number, complement, city, state, postalCode, receiverName },
    addressId: known?.addressId ?? newId(),
    addressName: sent.addressLabel ?? known?.addressName ?? "",
    addressType: "residential",
    country: "ARG",
    neighborhood: sent.neighborhood ?? "",
    reference: sent.reference ?? "",
    geoCoordinates: positionOf(sent.geoCoordinates),
    isGatedCommunityData: sent.isGatedCommunityData ?? false,
    gatedCommunityData: sent.gatedCommunityData,
  };
  person.addresses = [address, ...person.addresses.filter((one) => one !== known)];
  return address;
}

export type SentEntry = Omit<SentAddress, "addressId"> & { id?: string };

export function createEntry(person: Person, { id: _, ...entry }: SentEntry): Address {
  return saveAddress(person, entry);
}

export function changeEntry(person: Person, { id = "", ...entry }: SentEntry): Address {
  expectEntry(person, id);
  return saveAddress(person, { ...entry, addressId: id });
}

function expectEntry(person: Person, id: string) {
  if (!person.addresses.some(({ addressId }) => addressId === id)) refuse(404, "No such address");
}

export function deleteAddress(person: Person, id: string) {
  expectEntry(person, id);
  // `placeOf` gives the cart its address at the first call, which must come before the deletion.
  placeOf(person);
  person.addresses = person.addresses.filter(({ addressId }) => addressId !== id);
}

function entryOf({
  addressId,
  addressName,
  addressType,
  isGatedCommunityData,
  ...fields
}: Address) {
  return {
    ...fields,
    id: addressId,
    addressName: addressId,
    addressLabel: addressName,
    pickUpFriendlyName: fields.receiverName,
  };
}

export const homeEntriesOf = (person: Person) => person.addresses.map(entryOf);

export function invoiceEntriesOf(person: Person) {
  const addresses = [cartOf(person).invoiceAddress, person.invoiceAddress];
  return addresses.flatMap((address, nth) => (address ? { ...address, id: `invoice-${nth}` } : []));
}

export function fillAddressBook(dni: string, count: number) {
  const { addresses = [] } = personWith(dni) ?? {};
  const [first = refuse(404, "This customer has no address")] = addresses;
  for (let nth = 1; nth <= count; nth++) {
    const addressId = newId();
    addresses.push({ ...first, addressId, addressName: `Depto ${nth}`, complement: String(nth) });
  }
}
