import { expect, test } from "vitest";
import { readPlacedOrder } from "@/services/checkout/placedOrder";
import { purchaseEventOf } from "@/store/checkout/purchaseEvent";

const eventOf = (order: Record<string, unknown>) => purchaseEventOf(readPlacedOrder(order));

test.each([
  [undefined, "unknown"],
  [{}, "other"],
  [{ group: "debitCard", paymentSystemName: "Credit Sur" }, "credit_card"],
  [{ group: "debitCard", paymentSystemName: "Pago Sur" }, "debit"],
  [{ group: "wallet", paymentSystemName: "Pago Sur" }, "mercado_pago"],
  [{ group: "cash", paymentSystemName: "Débito" }, "débito"],
  [{ group: "giftCard" }, "giftcard"],
])("the payment %j counts as %s", (payment, type) => {
  const paymentData = { transactions: [{ payments: [payment] }] };
  expect(eventOf({ paymentData }).payment_type).toBe(type);
});

test("lines carry their discount and whether another seller sells them", () => {
  const line = { listPrice: 100, sellingPrice: 80, quantity: 3 };
  const items = ["1abc", "MiNorvale", undefined, "casanube"].map((seller) => ({ ...line, seller }));
  const event = eventOf({
    items,
    salesChannel: "IMMEDIATE",
    shippingData: { selectedDeliveryChannel: "pickup-in-point" },
    discountSummary: { coupons: [{ name: "A" }, {}, { name: "", couponKey: "B" }] },
  });
  expect(event.items.map((item) => item.is_marketplace)).toEqual([false, false, false, true]);
  expect(event.items[0]).toMatchObject({ price: 80, quantity: 3, discount: 60 });
  expect(event).toMatchObject({
    coupon: "A,B",
    delivery_method: "retiro",
    delivery_subtype: "inmediato",
  });
});
