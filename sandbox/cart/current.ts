import type { Session } from "../commerce";
import { type Bill, billsOf } from "./bills";
import { cartOf, isIn, openGroupOf } from "./carts";
import { placeOf } from "./place";
import { type Row, rowsOf } from "./rows";

export function currentBills(session: Session): Bill[] {
  const open = openGroupOf(session);
  return billsOf(session.person).filter(({ group }) => !open || group.id === open.id);
}

/** The rows of the open sub-cart or, if none is open, of the whole cart. Deposits come last. */
export function currentRows(session: Session): Row[] {
  const { person } = session;
  return cartOf(person)
    .lines.filter((line) => isIn(openGroupOf(session), line))
    .flatMap((line) => rowsOf(line, placeOf(person)))
    .sort((one, other) => Number(one.isDeposit) - Number(other.isDeposit));
}
