import { randomUUID } from "node:crypto";
import type { Session } from "../commerce";
import type { Person } from "../data/people";
import { keptFor } from "../state";
import type { Article } from "./articles";
import type { Coupon } from "./coupons";
import type { EmployeeToken } from "./employee";
import { firstLastPurchase } from "./firstLastPurchase";
import type { Group } from "./groups";
import type { DeliveryWindow } from "./windows";

export interface Line {
  article: Article;
  quantity: number;
  /** The customer hands no empty containers back. */
  paysDeposit?: boolean;
}

export interface Receiver {
  document: string;
  firstName: string;
  lastName: string;
  phone: string;
}

export interface InvoiceAddress {
  street: string;
  number: string;
  complement: string | null;
  neighborhood: string | null;
  city: string;
  state: string;
  postalCode: string;
  country: string;
  reference: null;
  geoCoordinates: { latitude: string; longitude: string };
}

/** A customer's cart, the same on all their phones. */
export interface Cart {
  id: string;
  lines: Line[];
  coupons: Coupon[];
  /** The sub-cart that each session has open. Sessions that are missing here use the whole cart. */
  opened: Map<Session, Group>;
  /** Notes for whoever picks the goods, by bar code. */
  preferences: Map<string, string>;
  lastPurchase: Line[];
  employeeToken?: EmployeeToken;
  window?: DeliveryWindow;
  receiver?: Receiver;
  invoiceAddress?: InvoiceAddress;
  profile?: Record<string, unknown>;
  replacementPreference?: string;
}

export const cartOf = keptFor(
  (person: Person): Cart => ({
    id: randomUUID().replaceAll("-", ""),
    lines: [],
    coupons: [],
    opened: new Map(),
    preferences: new Map(),
    lastPurchase: firstLastPurchase(person),
  }),
);

export function openGroupOf(session: Session): Group | undefined {
  return cartOf(session.person).opened.get(session);
}

export function isIn(group: Group | undefined, { article }: Line): boolean {
  return !group || article.group.id === group.id;
}

export function removeLines(cart: Cart, goes: (line: Line) => boolean) {
  cart.lines = cart.lines.filter((line) => !goes(line));
}

export function setQuantity(cart: Cart, line: Line, quantity: number) {
  const { least, most } = line.article;
  if (quantity <= 0) removeLines(cart, (other) => other === line);
  else line.quantity = Math.min(Math.max(quantity, least), most);
}

export function lineOf(cart: Cart, { sku }: Article): Line | undefined {
  return cart.lines.find(({ article }) => article.sku === sku);
}

export function addArticle(cart: Cart, article: Article, quantity: number) {
  const line = lineOf(cart, article) ?? { article, quantity: 0 };
  if (line.quantity === 0) cart.lines.push(line);
  setQuantity(cart, line, line.quantity + quantity);
}
