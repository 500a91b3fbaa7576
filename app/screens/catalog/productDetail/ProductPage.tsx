import { useEffect, useEffectEvent, useRef, useState } from "react";
import type { ScrollView } from "react-native";
import { FavoriteNotices, useFavoriteNotices } from "@/components/catalog/FavoriteNotices";
import { PDPBasicInfo } from "@/components/catalog/PDPBasicInfo";
import { loneBenefit } from "@/screens/catalog/productDetail/benefits";
import { mainCardImages } from "@/screens/catalog/productDetail/cardLogos";
import { InformationRows } from "@/screens/catalog/productDetail/InformationRows";
import { LayoutPDP } from "@/screens/catalog/productDetail/LayoutPDP";
import { PaymentMethodsModal } from "@/screens/catalog/productDetail/PaymentMethodsModal";
import {
  PaymentMethodsPreview,
  PriceWithoutTax,
} from "@/screens/catalog/productDetail/PaymentMethodsPreview";
import { PDPImage } from "@/screens/catalog/productDetail/PDPImage";
import { ProductFooter } from "@/screens/catalog/productDetail/ProductFooter";
import { ProductHeader } from "@/screens/catalog/productDetail/ProductHeader";
import { ProductPreferenceModal } from "@/screens/catalog/productDetail/ProductPreferenceModal";
import { PromotionSelector } from "@/screens/catalog/productDetail/PromotionSelector";
import { buyableOf, viewedItemOf } from "@/screens/catalog/productDetail/productFacts";
import { ReturnPolicyModal } from "@/screens/catalog/productDetail/ReturnPolicyModal";
import { ShippingCalculator } from "@/screens/catalog/productDetail/ShippingCalculator";
import { useSkuChoice } from "@/screens/catalog/productDetail/useSkuChoice";
import { VariantSelector } from "@/screens/catalog/productDetail/VariantSelector";
import type { Product, ProductBenefit } from "@/services/catalog/types";
import { useCartOperations } from "@/store/cart/useCartOperations";
import { spacing } from "@/theme/spacing";
import { logViewItem } from "@/utils/ecommerceEvents";

type Props = { product: Product; itemId?: string };

export function ProductPage({ product, itemId }: Props) {
  const { sku, lockReason, variants } = useSkuChoice(product, itemId);
  const [chosen, setChosen] = useState<ProductBenefit>();
  // The product may have been loaded again since the choice, with other benefits.
  const benefit =
    product.benefits.find(({ type, name }) => type === chosen?.type && name === chosen.name) ??
    loneBenefit(product.benefits);
  const [isPaymentOpen, setIsPaymentOpen] = useState(false);
  const [isPolicyOpen, setIsPolicyOpen] = useState(false);
  const body = useRef<ScrollView>(null);
  const note = usePreferenceNote();
  const favorites = useFavoriteNotices();
  useViewEvent(product);

  // Payment plans and shipping are those of the first SKU, whichever SKU is chosen.
  const [firstSku] = product.items;
  const paymentOptions = firstSku?.sellers[0]?.paymentOptions;

  const footer = (
    <>
      <ProductFooter
        {...{ product, sku, benefit, lockReason }}
        onAdded={product.isAssorted ? note.askFor : undefined}
      />
      <FavoriteNotices {...favorites.notice} offsetBottom={spacing.largest} />
    </>
  );
  return (
    <>
      <LayoutPDP header={<ProductHeader />} footer={footer} bodyRef={body}>
        <PDPImage
          link={product.link}
          items={product.items}
          selectedItem={sku}
          productId={product.productId}
          productName={product.productName}
          price={buyableOf(product, sku).price}
          isFavoriteFromApi={product.favoriteStatus.isFavorite}
          onFavoriteError={favorites.onError}
          onFavoriteSuccess={favorites.onSuccess}
        />
        <PDPBasicInfo
          brandName={product.brand}
          productName={product.productName}
          sellerType={product.sellerType}
          sellerData={product.externalSeller}
          ratingAverage={product.rating.score}
          ratingCount={product.rating.quantity}
          isMyNorvale={product.isMyNorvale}
        />
        {product.benefits.length > 0 && (
          <PromotionSelector benefits={product.benefits} selected={benefit} onSelect={setChosen} />
        )}
        {product.hasVariants && <VariantSelector {...variants} />}
        {paymentOptions ? (
          <PaymentMethodsPreview
            cardImages={mainCardImages}
            priceWithoutTax={product.priceWithoutTax}
            onPress={() => setIsPaymentOpen(true)}
          />
        ) : (
          <PriceWithoutTax price={product.priceWithoutTax} />
        )}
        {product.showShippingCalculator && (
          <ShippingCalculator
            skuId={firstSku?.itemId ?? ""}
            scrollTo={(y) => body.current?.scrollTo({ y })}
          />
        )}
        <InformationRows product={product} onReturnPolicy={() => setIsPolicyOpen(true)} />
      </LayoutPDP>
      <PaymentMethodsModal
        visible={isPaymentOpen}
        methods={paymentOptions}
        onClose={() => setIsPaymentOpen(false)}
      />
      <ReturnPolicyModal isOpen={isPolicyOpen} setIsOpen={setIsPolicyOpen} />
      {product.isAssorted && <ProductPreferenceModal {...note.sheet} />}
    </>
  );
}

function usePreferenceNote() {
  const [ean, setEan] = useState<string | null>(null);
  const { updateItemPreferences } = useCartOperations();
  const onClose = () => setEan(null);

  function onButtonPress(text: string) {
    if (ean !== null) updateItemPreferences(ean, text);
    onClose();
  }

  return { askFor: setEan, sheet: { visible: ean !== null, onClose, onButtonPress } };
}

function useViewEvent(product: Product) {
  const log = useEffectEvent(() => {
    const item = viewedItemOf(product);
    if (item) logViewItem({ items: [item] });
  });
  useEffect(() => log(), []);
}
