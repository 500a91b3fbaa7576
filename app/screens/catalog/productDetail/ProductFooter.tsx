import { useState } from "react";
import { InfoFloatingModal } from "@/components/base/InfoFloatingModal";
import { AddToCartBar } from "@/components/catalog/AddToCartBar";
import { useProductInCart } from "@/components/catalog/useProductInCart";
import { promoProgress } from "@/screens/catalog/productDetail/benefits";
import { buyableOf } from "@/screens/catalog/productDetail/productFacts";
import { withSkuFirst } from "@/screens/catalog/productDetail/variants";
import type { Product, ProductBenefit, Sku } from "@/services/catalog/types";
import { getPriceInfo } from "@/store/catalog/prices";
import { useAppSelector } from "@/store/hooks";
import { type TextKey, translate } from "@/texts/translate";
import { spacing } from "@/theme/spacing";

type Props = {
  product: Product;
  sku: Sku | null;
  benefit: ProductBenefit | undefined;
  lockReason: TextKey | undefined;
  onAdded?: (ean: string) => void;
};

/** Reads the quantity itself, so that a new quantity need not redraw the whole page. */
export function ProductFooter({ product, sku, benefit, lockReason, onAdded }: Props) {
  const button = useProductInCart(buyableOf(product, sku), "pdp");
  const quantity = sku ? button.quantity : 0;

  function add() {
    button.onAdd();
    if (sku) onAdded?.(sku.ean);
  }

  return (
    <>
      <AddToCartBar
        {...button}
        priceInfo={getPriceInfo(withSkuFirst(product, sku?.itemId), benefit, product.benefits)}
        quantity={quantity}
        lockReason={lockReason}
        onAdd={add}
      />
      <PromoNotice key={sku?.itemId} benefit={benefit} quantity={quantity} />
    </>
  );
}

function PromoNotice({ benefit, quantity }: Pick<Props, "benefit"> & { quantity: number }) {
  // A failed change of the cart has a notice of its own.
  const isRefused = useAppSelector(({ cart }) => cart.showErrorToast);
  const progressFrom = (before: number) => ({
    benefit,
    quantity,
    progress: promoProgress(benefit, before, quantity),
  });
  const [seen, setSeen] = useState(progressFrom(0));
  if (seen.benefit !== benefit || seen.quantity !== quantity) setSeen(progressFrom(seen.quantity));
  if (!benefit || !seen.progress || isRefused) return null;

  const title =
    seen.progress === "short"
      ? translate("pdp.promoMinQuantity.title", { units: benefit.minQuantity - quantity })
      : translate("pdp.promoSuccess.title", { name: benefit.name });
  return (
    <InfoFloatingModal
      key={title}
      visible
      smallTitle
      title={title}
      offsetBottom={spacing.giant}
      onClose={() => setSeen({ ...seen, progress: null })}
    />
  );
}
