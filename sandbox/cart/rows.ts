import type { Article } from "./articles";
import type { Line } from "./carts";
import { type Cents, percentOf } from "./cents";
import { reaches } from "./groups";
import type { DeliveryPlace } from "./place";

export type Availability = "available" | "withoutStock" | "cannotBeDelivered";

export interface Discount {
  name: string;
  amount: Cents;
}

/** A line as the customer sees it, or the deposit for its containers. */
export interface Row {
  line: Line;
  article: Article;
  isDeposit: boolean;
  availability: Availability;
  /** The whole line at its list price. */
  gross: Cents;
  promotions: Discount[];
}

export function availabilityOf(article: Article, place?: DeliveryPlace): Availability {
  if (place && !reaches(article.group, place)) return "cannotBeDelivered";
  const isOnShelf = article.inStock && (!place?.isSmallStore || article.inSmallStores);
  return isOnShelf ? "available" : "withoutStock";
}

function promotionsOf({ article, quantity }: Line): Discount[] {
  const { listPrice, offer, deal } = article;
  const price = offer?.price ?? listPrice;
  const sets = deal ? Math.floor(quantity / deal.units) : 0;
  return [
    { name: offer?.name ?? "", amount: (listPrice - price) * quantity },
    { name: deal?.name ?? "", amount: sets * percentOf(price, deal?.percentSaved ?? 0) },
  ].filter(({ amount }) => amount > 0);
}

export function rowsOf(line: Line, place?: DeliveryPlace): Row[] {
  const { article, quantity, paysDeposit } = line;
  const availability = availabilityOf(article, place);
  const gross = article.listPrice * quantity;
  const row = { line, article, isDeposit: false, availability, gross };
  const goods = { ...row, promotions: promotionsOf(line) };

  const { container } = article;
  if (!container || !paysDeposit || availability !== "available") return [goods];
  const deposit = { article: container, isDeposit: true, gross: container.listPrice * quantity };
  return [goods, { ...row, ...deposit, promotions: [] }];
}
