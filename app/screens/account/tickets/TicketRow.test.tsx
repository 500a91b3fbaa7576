import { cleanup, render } from "@testing-library/react";
import { afterEach, expect, test, vi } from "vitest";
import { TicketRow } from "@/screens/account/tickets/TicketRow";

vi.mock("@/components/base/Icon", () => ({ Icon: () => null }));

afterEach(cleanup);

test("a ticket whose day comes with a time shows that day", () => {
  const ticket = {
    CDay_id: "2026-03-01T00:00:00.000Z",
    OpPoint_Description: "Rauda Almagro",
    TrxEndSecond_Description: "18:30:00",
    total_amount: 1500,
    ReceiptNbr_id: "1",
    SaleTrx_InvoiceNbr: "",
  };
  const { container } = render(<TicketRow ticket={ticket} onPress={() => {}} />);
  expect(container.textContent).toContain("01/03/2026");
});
