import { expect, test } from "vitest";
import {
  formatInvoiceAddress,
  invoiceBodyOf,
  valuesOfAddress,
} from "@/screens/checkout/delivery/invoiceAddress";

test.each([
  [{ street: " Belgrano ", number: "1234", city: "Orán", state: "Salta" }, "1234 Belgrano, Salta"],
  [{ state: "Salta" }, "Salta"],
  [{ street: "Belgrano" }, "Belgrano"],
])("%j reads %s", (address, line) => {
  expect(formatInvoiceAddress(address)).toBe(line);
});

test.each([
  ["from a picked place", "Buenos Aires", false, "Capital Federal"],
  ["from the stored address", "Buenos Aires", true, "Buenos Aires"],
  ["typed into a stored address", "", true, "Capital Federal"],
])("the province Buenos Aires %s", (_, filledWith, isStored, state) => {
  const values = valuesOfAddress({ state: "Buenos Aires", postalCode: "B 1828 ABC" });
  const start = { values: { ...values, province: filledWith }, isStored };
  expect(invoiceBodyOf(values, start, {})).toMatchObject({
    state,
    postalCode: "1828",
    complement: null,
    country: "ARG",
    geoCoordinates: { latitude: "", longitude: "" },
  });
});
