import type { FastifyInstance } from "fastify";
import { exactly, refuse } from "../http";
import { signedIn } from "../people";
import { type Purchase, purchasesOf, totalOf } from "../tickets/purchases";
import { ticketPdf } from "../tickets/ticketPdf";

function ticketOf(purchase: Purchase) {
  const { day, time, store, number } = purchase;
  return {
    CDay_id: day,
    OpPoint_Description: store.name,
    TrxEndSecond_Description: time,
    total_amount: totalOf(purchase) / 100,
    ReceiptNbr_id: store.isLarge ? Number(number) : 0,
    SaleTrx_InvoiceNbr: store.isLarge ? "" : ` ${String(store.number).padStart(4, "0")}-${number} `,
  };
}

/** Older tickets are left out: for those, the app refers to customer care. */
const MONTHS_KEPT = 3;

export function routes(app: FastifyInstance) {
  app.get("/backend/app/tickets", (request) => {
    const purchases = purchasesOf(signedIn(request));
    const tickets = purchases.filter(({ monthsAgo }) => monthsAgo <= MONTHS_KEPT).map(ticketOf);
    return { data: { tickets } };
  });

  app.post<{ Body: { date: string; invoice_nbr: string } }>(
    "/backend/app/tickets/detail",
    { schema: { body: exactly({ date: "string", invoice_nbr: "string" }) } },
    (request) => {
      const { date, invoice_nbr } = request.body;
      const purchase =
        purchasesOf(signedIn(request)).find(
          (one) => one.day === date && one.number === invoice_nbr,
        ) ?? refuse(404, "Comprobante no encontrado");
      const base64 = ticketPdf(purchase).toString("base64");
      return { data: { ticketDetail: `data:application/pdf;base64,${base64}` } };
    },
  );
}
