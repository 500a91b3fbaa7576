import { createSelector } from "@reduxjs/toolkit";
import type { Product } from "@/services/catalog/types";
import type { CarouselVariant, Entry } from "@/services/shop/types";
import type { RootState } from "@/store/store";
import { translate } from "@/texts/translate";
import { normalizeText } from "@/utils/normalizeText";

// The service sends its lists as editors leave them: out of order and with inactive entries.

const MOST_CATEGORIES = 6;
const HOME_CAROUSELS = 4;

export type ProductCarousel = {
  title: string;
  products: Product[];
  /** The shop's id for the products that "VER TODAS" opens. */
  categoryId: string;
  hasBenefits: boolean;
  /** Only the home's carousels have this field and `shouldHaveBlueBackground`. */
  isNorvaleCollection?: boolean;
  shouldHaveBlueBackground?: boolean;
};

const content = ({ ecommerceHome }: RootState) => ecommerceHome.ecommerceHome;
const products = ({ ecommerceHome }: RootState) => ecommerceHome.ecommerceHomeProducts;

const isActive = ({ active }: { active: boolean }) => active;
const byOrder = (one: { order: number }, other: { order: number }) => one.order - other.order;

function bySlot<Variant>(entries: Entry<Variant>[] = []) {
  return entries.filter(isActive).sort((one, other) => one.slot - other.slot);
}

function activeVariants<Variant extends { active: boolean }>(groups: Entry<Variant>[] = []) {
  return groups.filter(isActive).flatMap(({ variants }) => variants.filter(isActive));
}

export const selectHeroBanners = createSelector(content, (home) => home?.hero[0]?.variants ?? []);

export const selectChips = createSelector(content, (home) =>
  activeVariants(home?.chips).sort(byOrder),
);

export const selectTimerBanner = (state: RootState) => content(state)?.timerBanner[0]?.variants[0];

export const selectBanners = createSelector(content, (home) =>
  bySlot(home?.banners).flatMap(({ variants }) => variants.slice(0, 1).filter(isActive)),
);

export const selectCategories = createSelector(
  ({ catalog }: RootState) => catalog.megaMenu,
  (megaMenu) =>
    (megaMenu?.menus ?? [])
      .filter(({ display, mobile }) => display && mobile)
      .slice(0, MOST_CATEGORIES),
);

/**
 * Returns the home's carousels by position, with null for a carousel without products. Of the
 * carousels that show, every other one is blue, beginning with the first.
 */
export const selectCarousels = createSelector(products, (home) => {
  const variants = bySlot(home?.productCarousels)
    .slice(0, HOME_CAROUSELS)
    .map(({ variants: [first] }) => (first?.products.length ? first : null));
  const shown = variants.filter((variant) => variant !== null);
  const ownBrand = normalizeText(translate("home.norvaleCollection"));
  return variants.map(
    (variant) =>
      variant && {
        ...carouselOf(variant),
        isNorvaleCollection: normalizeText(variant.title).includes(ownBrand),
        shouldHaveBlueBackground: shown.indexOf(variant) % 2 === 0,
      },
  );
});

export const selectValuePropositions = createSelector(products, (home) =>
  activeVariants(home?.valueProposition),
);

export const selectBankCards = createSelector(
  ({ ecommerceHome }: RootState) => ecommerceHome.bankPromotions,
  (all) => all.filter(({ active, promotionCard }) => active && promotionCard.cardActive),
);

export const selectPromoSections = createSelector(products, (home) => ({
  banners: bySlot(home?.promotionsBanner).flatMap(({ variants }) => variants.find(isActive) ?? []),
  carousels: activeVariants(bySlot(home?.productCarousels))
    .filter((variant) => variant.products.length > 0)
    .map((variant) => carouselOf(variant)),
}));

function carouselOf({ title, products, categoryId }: CarouselVariant): ProductCarousel {
  const hasBenefits = products.some(({ benefits }) => benefits.length > 0);
  return { title, products, categoryId, hasBenefits };
}

// A section shows as loading only while it has no content: during a reload the old content stays.

export const selectAwaitsContent = ({ ecommerceHome }: RootState) =>
  !ecommerceHome.loadedEcommerceHome;

export const selectAwaitsProducts = ({ ecommerceHome: home }: RootState) =>
  !home.loadedEcommerceHomeProducts && !home.errorEcommerceHomeProducts;

export const selectAwaitsBankPromotions = ({ ecommerceHome: home }: RootState) =>
  !home.loadedBankPromotions && !home.errorBankPromotions;

export const selectAwaitsCategories = ({ catalog }: RootState) =>
  !catalog.megaMenu && !catalog.errorMegaMenu;
