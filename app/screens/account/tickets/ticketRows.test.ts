import { expect, test } from "vitest";
import { detailRequestOf, getFilteredTickets } from "@/screens/account/tickets/ticketRows";
import type { Ticket } from "@/services/account/types";

const ticket = (fields: Partial<Ticket>): Ticket => ({
  CDay_id: "2026-03-05",
  OpPoint_Description: "",
  TrxEndSecond_Description: "",
  total_amount: 0,
  ReceiptNbr_id: "",
  SaleTrx_InvoiceNbr: "",
  ...fields,
});

test.each([
  ["1234", "0001-9", "001234"],
  ["0", " 0001-00012345 ", "00012345"],
  ["", "A-0001-7", "0001-7"],
  ["", " 777 ", "777"],
  ["0", "", ""],
])("receipt %j and invoice %j ask for %j", (ReceiptNbr_id, SaleTrx_InvoiceNbr, invoice_nbr) => {
  const request = detailRequestOf(ticket({ ReceiptNbr_id, SaleTrx_InvoiceNbr }));
  expect(request).toEqual({ date: "2026-03-05", invoice_nbr });
});

test.each([
  ["", ["", "2026-04-01", "2026-03-31T23:30:00", "20260305", "2026-03-01T00:00:00.000Z"]],
  ["2026-03", ["2026-03-31T23:30:00", "20260305", "2026-03-01T00:00:00.000Z"]],
  ["2026-02", []],
])("the rows of the month %j", (month, days) => {
  const dates = ["2026-03-01T00:00:00.000Z", "20260305", "2026-04-01", "", "2026-03-31T23:30:00"];
  const list = dates.map((CDay_id) => ticket({ CDay_id }));
  expect(getFilteredTickets(list, month).map(({ CDay_id }) => CDay_id)).toEqual(days);
});
