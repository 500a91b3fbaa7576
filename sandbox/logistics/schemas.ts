import { filled, only, text } from "../http";

const matching = (pattern: string) => ({ type: "string", pattern });

const DEGREES = "-?\\d{1,3}(\\.\\d+)?";
const degreesText = matching(`^${DEGREES}$`);
const degrees = { anyOf: [degreesText, { type: "number" }] };
const geoCoordinates = only({ latitude: degrees, longitude: degrees });
const count = matching("^[1-9]\\d*$");

const gatedCommunityData = only({
  gatedCommunityNeighborhood: text,
  gatedCommunityStreet: text,
  gatedCommunityNumber: text,
});

const address = {
  street: filled,
  number: filled,
  complement: text,
  city: filled,
  state: filled,
  postalCode: matching("^\\d*$"),
  country: { const: "ARG" },
  receiverName: filled,
};

export const schemas = {
  pickupSearch: { querystring: only({ "geo-coordinates": matching(`^${DEGREES};${DEGREES}$`) }) },
  pickupChoice: {
    body: only({
      ...address,
      id: filled,
      name: filled,
      addressType: { const: "pickup" },
      addressId: text,
      isDisposable: { anyOf: [{ type: "boolean" }, text] },
      neighborhood: { type: ["string", "null"] },
      geoCoordinates: only({ latitude: degreesText, longitude: degreesText }),
    }),
  },
  availability: { body: only({ geoCoordinates }) },
  setUp: {
    body: only({
      shippingAddress: only(
        { ...address, addressType: { const: "residential" }, geoCoordinates },
        {
          neighborhood: text,
          reference: text,
          pickUpFriendlyName: text,
          addressId: filled,
          addressLabel: filled,
          isGatedCommunityData: { const: true },
          gatedCommunityData,
        },
      ),
    }),
  },
  estimate: {
    body: only({
      postalCode: matching("^\\d{4}$"),
      items: { type: "array", minItems: 1, items: only({ quantity: count, skuId: filled }) },
    }),
  },
  addressList: {
    querystring: only(
      { "address-type": { enum: ["RESIDENTIAL", "INVOICE"] } },
      { "page-number": count, "page-size": count },
    ),
  },
  addressEntry: {
    body: only(
      { ...address, geoCoordinates },
      {
        id: text,
        addressName: text,
        addressLabel: text,
        neighborhood: text,
        reference: text,
        pickUpFriendlyName: text,
        closedNeighborhood: { type: "object" },
        gatedCommunityData,
      },
    ),
  },
  addressDeletion: { querystring: only({ "address-id": filled }) },
};
