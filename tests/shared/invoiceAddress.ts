/** As the app sends a billing address. */
export const INVOICE_ADDRESS = {
  street: "Belgrano",
  number: "1234",
  complement: "2 B",
  neighborhood: "Banfield",
  city: "Banfield",
  state: "Buenos Aires",
  postalCode: "1828",
  country: "ARG",
  reference: null,
  geoCoordinates: { latitude: "", longitude: "" },
};
