import { CARDS, type Card, WALLET } from "../orders/cards";
import type { Payment } from "../orders/payments";
import { escaped } from "./html";
import { paymentFrame } from "./paymentFrame";

const money = (pesos: number) =>
  pesos.toLocaleString("es-AR", { style: "currency", currency: "ARS" });

const GROUPS = { creditCard: "Crédito", debitCard: "Débito", digitalWallet: "Dinero en cuenta" };

function summary({ checkout: { totals, items, seller } }: Payment) {
  const row = (name: string, amount: string) => `<p class="row">${name}<span>${amount}</span></p>`;
  const count = items.length === 1 ? "1 producto" : `${items.length} productos`;
  return `<details class="box">
    <summary class="row">
      <span><small>Total a pagar a ${escaped(seller.name)}</small><b class="total">${money(totals.total)}</b></span>
      <span class="link"></span>
    </summary>
    ${row(count, money(totals.items))}
    ${totals.discounts ? row("Descuentos", money(totals.discounts)) : ""}
    ${row("Envío", totals.shipping ? money(totals.shipping) : "Gratis")}
  </details>`;
}

function option(card: Card, total: number, isChosen: boolean) {
  const plans = card.plans.map((count) => {
    const price = money(total / count);
    const text = count === 1 ? `1 pago de ${price}` : `${count} x ${price} sin interés`;
    return `<option value="${count}">${text}</option>`;
  });
  return `<div class="option">
    <label>
      <input type="radio" name="card" value="${card.id}" ${isChosen ? "checked" : ""}>
      <i class="plastic ${card.id}"></i>
      <span><b>${card.name}</b>
        <small>${card.hasFunds ? GROUPS[card.group] : "Sin saldo"} •••• ${card.lastDigits}</small></span>
    </label>
    ${plans.length > 1 ? `<select name="plan-${card.id}" aria-label="Cuotas">${plans.join("")}</select>` : ""}
  </div>`;
}

/** After the payment, the page opens `back` followed by the callback's path. */
function form({ key, checkout: { totals } }: Payment, cards: Card[], back: string) {
  return `<form action="/pasarela/pago/${key}" data-back="${escaped(back)}">
    <fieldset class="box" aria-label="Medio de pago">
      ${cards.map((card, index) => option(card, totals.total, index === 0)).join("")}
    </fieldset>
    <p class="notice" role="alert" hidden>No pudimos comunicarnos. Revisá tu conexión y probá de nuevo.</p>
    <button class="button">Pagar ${money(totals.total)}</button>
  </form>`;
}

/** The real provider has another host: here 127.0.0.1 plays it for localhost, and vice versa. */
function providerOrigin(origin: string) {
  const isByName = origin.includes("//localhost");
  return isByName
    ? origin.replace("//localhost", "//127.0.0.1")
    : origin.replace("//127.0.0.1", "//localhost");
}

export function paymentPage(payment: Payment): string {
  const { key, state, session } = payment;
  const provider = `${providerOrigin(session.origin)}/billetera/checkout?pago=${key}`;
  const rejection = "Tu pago fue rechazado y no te cobramos nada. Probá con otro medio de pago.";
  return paymentFrame(
    "Pago seguro",
    `${state === "rejected" ? `<p class="notice" role="alert">${rejection}</p>` : ""}
    ${summary(payment)}
    <h1>¿Cómo querés pagar?</h1>
    ${form(payment, CARDS, "/pasarela")}
    <a class="button outlined" href="${escaped(provider)}">Pagar con billetera virtual</a>
    <a class="button plain" href="mercadopago://pagar?pago=${key}">Abrir la app de la billetera</a>`,
  );
}

export function walletPage(payment: Payment): string {
  const { number, session } = payment;
  const left = `${session.origin}/checkout/gatewayCallback/${number}/cancel`;
  return paymentFrame(
    "Billetera virtual",
    `<h1>Hola, ${escaped(session.person.user.nombre)}. Confirmá tu pago</h1>
    ${summary(payment)}
    ${form(payment, [WALLET, ...CARDS.filter(({ hasFunds }) => !hasFunds)], session.origin)}
    <a class="button plain" href="${escaped(left)}">Volver sin pagar</a>`,
    "wallet",
  );
}

export function closedPage(payment?: Payment): string {
  const [mark, title, text] =
    payment?.state === "paid"
      ? ["✓", "¡Pago aprobado!", `Tu pedido ${payment.number}-01 ya está confirmado.`]
      : ["!", "El pago no se completó", "Volvé a tu carrito para empezarlo de nuevo."];
  return paymentFrame(
    title,
    `<div class="end"><i class="${payment?.state}" aria-hidden="true">${mark}</i><h1>${title}</h1><p>${text}</p></div>`,
  );
}
