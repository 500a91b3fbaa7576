import type { Session } from "../commerce";
import { billsOf, reckon } from "./bills";
import { cartOf } from "./carts";
import { pesosOf, sum } from "./cents";
import { ELECTRO, FOOD, type Group } from "./groups";
import { hasOtherHabits } from "./habits";
import { placeOf } from "./place";
import { itemOf } from "./records";

export function subCartsOf({ person, origin }: Session) {
  const filled = billsOf(person);
  const isEmptied = (group: Group) => !filled.some((bill) => bill.group.id === group.id);
  const emptied = hasOtherHabits() && filled[0] ? [FOOD, ELECTRO].filter(isEmptied) : [];
  const bills = [
    ...emptied.map((group) => reckon(cartOf(person), group, placeOf(person), 0)),
    ...filled,
  ];
  return {
    parentOrderFormId: cartOf(person).id,
    groups: bills.map(({ group, rows, total, canBeDelivered }) => ({
      groupId: group.id,
      type: group.type,
      enabled: canBeDelivered,
      seller: group.seller.id,
      sellerName: group.seller.name,
      itemCount: rows.length,
      subtotal: pesosOf(total),
      items: rows.map((row) => itemOf(row, origin)),
      purchaseMinimum: pesosOf(group.minimum),
      reachesMinimum: total >= group.minimum,
      missingMinimum: pesosOf(Math.max(0, group.minimum - total)),
    })),
    globals: {
      total: pesosOf(sum(bills, ({ total }) => total)),
      itemCount: sum(bills, ({ rows }) => rows.length),
    },
  };
}
