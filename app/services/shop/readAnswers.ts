import { readProducts } from "@/services/catalog/readProduct";
import { isRecord, numberOf, recordOf, recordsOf, textOf, textsOf } from "@/services/http/read";
import {
  type BankPromotion,
  type BannerVariant,
  type Entry,
  type HomeContent,
  type HomeProducts,
  type Issuer,
  type ProductsLink,
  type RegionalizerOption,
  WEEKDAYS,
} from "@/services/shop/types";

type Fields = Record<string, unknown>;

export function readHomeContent(body: unknown): HomeContent {
  const home = recordOf(body);
  const options = recordOf(home.regionalizer);
  return {
    hero: readEntries(home.hero, (slide) => readBanner({ active: true, ...slide })),
    banners: readEntries(home.banners, readBanner),
    timerBanner: readEntries(home.timerBanner, (banner) => ({
      ...readBanner(banner),
      from: textOf(banner.from),
      to: textOf(banner.to),
      endDatePrefix: textOf(banner.endDatePrefix),
    })),
    chips: readEntries(home.chips, (chip) => ({
      ...readLink(chip),
      active: Boolean(chip.active),
      order: numberOf(chip.order) ?? 0,
      text: textOf(chip.text),
      iconUrl: textOf(chip.iconUrl),
    })),
    regionalizer: {
      pickup: readOption(options.pickup),
      delivery: readOption(options.delivery),
      quickCommerce: readOption(options.quickCommerce),
      tryAddress: readOption(options.tryAddress),
    },
  };
}

export function readHomeProducts(body: unknown): HomeProducts {
  const home = recordOf(body);
  return {
    productCarousels: readEntries(home.productCarousels, (carousel) => ({
      active: Boolean(carousel.active),
      title: textOf(carousel.title),
      categoryId: textOf(carousel.categoryId),
      collectionId: textOf(carousel.collectionId),
      products: readProducts(carousel.products),
    })),
    valueProposition: readEntries(home.valueProposition, (value) => ({
      active: Boolean(value.active),
      iconUrl: textOf(value.iconUrl),
      titleText: textOf(value.titleText),
      subtitleText: textOf(value.subtitleText),
    })),
    promotionsBanner: readEntries(home.promotionsBanner, readBanner),
  };
}

export function readBankPromotions(body: unknown): BankPromotion[] {
  return recordsOf(recordOf(body).bankPromotions).map((promotion) => {
    const { cardActive, cardText, cardLink } = recordOf(promotion.promotionCard);
    return {
      id: textOf(promotion.id),
      active: Boolean(promotion.active),
      title: textOf(promotion.title),
      bank: readIssuer(promotion.bank),
      card: readIssuer(promotion.card),
      promotionCard: {
        cardActive: Boolean(cardActive),
        cardText: textOf(cardText),
        cardLink: textOf(cardLink),
      },
      discountPercentage: numberOf(promotion.discountPercentage) ?? 0,
      installments: numberOf(promotion.installments) ?? 0,
      discountTextInfo: textOf(promotion.discountTextInfo),
      validText: textOf(promotion.validText),
      legal: textOf(promotion.legal),
      legalContent: textOf(promotion.legalContent),
      activeDays: WEEKDAYS.filter((day) => recordOf(promotion.activeDays)[day]),
    };
  });
}

function readEntries<Variant>(list: unknown, read: (variant: Fields) => Variant): Entry<Variant>[] {
  return recordsOf(list).map(({ active, slot, variants }) => ({
    active: Boolean(active),
    slot: numberOf(slot) ?? 0,
    variants: recordsOf(variants).map(read),
  }));
}

function readLink({ productClusterId, categoryPath }: Fields): ProductsLink {
  const path = textsOf(categoryPath);
  return {
    productClusterId: textOf(productClusterId),
    categoryPath: path.length > 0 ? path : textOf(categoryPath),
  };
}

function readBanner(banner: Fields): BannerVariant {
  return {
    ...readLink(banner),
    active: Boolean(banner.active),
    order: numberOf(banner.order) ?? 0,
    imageUrl: textOf(banner.imageUrl),
    linkUrl: textOf(banner.linkUrl),
    alternativeTex: textOf(banner.alternativeTex),
  };
}

function readOption(option: unknown): RegionalizerOption | undefined {
  if (!isRecord(option)) return undefined;
  const { show, text, color } = recordOf(option.highlight);
  return {
    title: textOf(option.title),
    description: textOf(option.description),
    imageSrc: textOf(option.imageSrc),
    highlight: { show: Boolean(show), text: textOf(text), color: textOf(color) },
    showOption: Boolean(option.showOption),
    showMaxItemsQuickCommerce: Boolean(option.showMaxItemsQuickCommerce),
  };
}

function readIssuer(issuer: unknown): Issuer {
  const { name, image } = recordOf(issuer);
  return { name: textOf(name), image: textOf(image) };
}
