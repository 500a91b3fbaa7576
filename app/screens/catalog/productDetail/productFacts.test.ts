import { expect, test } from "vitest";
import { viewedItemOf } from "@/screens/catalog/productDetail/productFacts";
import { readProduct } from "@/services/catalog/readProduct";

function viewed({ sellerId = "1", price = 900, ...fields }: Record<string, unknown>) {
  const items = [{ itemId: "7", sellers: [{ sellerId, commertialOffer: { price } }] }];
  const milk = { productId: "5", productName: "Leche", brand: "Lactarina", sellerType: "Seller" };
  return viewedItemOf(readProduct({ ...milk, items, ...fields }));
}

test.each([
  [{}, false],
  [{ sellerId: "casanube" }, true],
  [{ sellerId: null }, undefined],
  [{ sellerType: "Externo" }, true],
])("a product with %o counts as of the marketplace: %s", (fields, isMarketplace) => {
  expect(viewed(fields)).toMatchObject({ sku_id: "7", price: 900, is_marketplace: isMarketplace });
});

test.each([{ brand: "" }, { price: 0 }, { items: [] }])("with %o no view is logged", (fields) => {
  expect(viewed(fields)).toBeNull();
});
