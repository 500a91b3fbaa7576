import { expect, test } from "vitest";
import { cardProduct } from "@/components/shop/cardProduct";
import { readProduct } from "@/services/catalog/readProduct";

const noPrice = { price: 0, listPrice: 0 };

test.each([
  [[noPrice, { price: 90, listPrice: 100, promotionPrice: 80 }], "1", 80, 80],
  [[{ price: 90, listPrice: 100, promotionPrice: 100 }], "0", 100, 90],
  [[noPrice, noPrice], "0", 0, 0],
  [[], undefined, 0, 0],
])(
  "of the offers %j, seller %s is shown at %i and added at %i",
  (offers, sellerId, price, added) => {
    const sellers = offers.map((commertialOffer, at) => ({ sellerId: `${at}`, commertialOffer }));
    const { shown, buyable } = cardProduct(
      readProduct({ productId: "7", items: [{ itemId: "70", sellers }] }),
    );
    expect([buyable.sellerId, shown.price, buyable.price]).toEqual([sellerId, price, added]);
  },
);
