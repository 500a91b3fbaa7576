import type { Session } from "../commerce";
import type { Person } from "../data/people";
import { refuse } from "../http";
import { isAvailable } from "./bills";
import { cartOf, lineOf, setQuantity } from "./carts";
import { currentBills } from "./current";
import { FOOD } from "./groups";
import { subCartIdOf } from "./orderForm";
import { placeOf } from "./place";
import { amountsOf, itemOf, windowOf } from "./records";
import { shippingOf } from "./windows";

export type Checkout = ReturnType<typeof checkoutOf>;

function payableBill(session: Session) {
  const [bill, ...others] = currentBills(session);
  if (!bill) refuse(400, "The cart is empty");
  if (others.length > 0) refuse(400, "Sub-carts are paid one by one");
  if (!bill.canBeDelivered) refuse(400, "The cart cannot be delivered to the chosen place");
  if (!bill.rows.every(isAvailable)) refuse(400, "The cart has unavailable lines");
  if (bill.total < bill.group.minimum) refuse(400, "The cart is below its minimum");
  if (bill.isOverQuickMaximum) refuse(400, "Too many units for a quick delivery");
  return bill;
}

/** Copies the session's current sub-cart, so that later edits don't change what is paid. */
export function checkoutOf(session: Session) {
  const { person, origin } = session;
  const cart = cartOf(person);
  const place = placeOf(person) ?? refuse(400, "No delivery place is chosen");
  const bill = payableBill(session);
  const { windows, estimate } = shippingOf(bill.group, place);
  if (windows.length > 0 && !bill.window) refuse(400, "No delivery window is chosen");

  return {
    groupId: bill.group.id,
    orderFormId: subCartIdOf(person, bill.group),
    seller: bill.group.seller,
    place,
    window: bill.window && windowOf(bill.window),
    shippingEstimate: estimate,
    receiver: cart.receiver,
    invoiceAddress: cart.invoiceAddress,
    replacementPreference: cart.replacementPreference,
    items: bill.rows.map((row) => itemOf(row, origin)),
    ...amountsOf([bill]),
    spent: {
      lines: bill.rows.flatMap(({ line, isDeposit }) => (isDeposit ? [] : [{ ...line }])),
      coupons: bill.coupons.map(({ coupon }) => coupon),
      token: cart.employeeToken,
      balance: bill.employeeDiscount,
    },
  };
}

/** What the customer has added during the payment stays in the cart. */
export function takeOutPaid(person: Person, { groupId, spent }: Checkout) {
  const cart = cartOf(person);
  for (const { article, quantity } of spent.lines) {
    const line = lineOf(cart, article);
    if (line) setQuantity(cart, line, line.quantity - quantity);
  }
  cart.coupons = cart.coupons.filter((coupon) => !spent.coupons.includes(coupon));
  const account = spent.token?.account;
  if (account) account.balance = Math.max(0, account.balance - spent.balance);
  if (cart.lines.length === 0) cart.employeeToken = undefined;
  for (const [session, group] of cart.opened) {
    if (group.id === groupId) cart.opened.delete(session);
  }
  if (groupId === FOOD.id) {
    cart.lastPurchase = spent.lines;
    cart.window = undefined;
  }
}
