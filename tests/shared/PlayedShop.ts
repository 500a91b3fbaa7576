import { vi } from "vitest";
import { CartApi } from "@/services/cart/CartApi";
import { type Answer, parseOrderForm, parseSubCarts } from "@/services/cart/parse";

/** "lost": the request never arrives. "cut": the shop does it, and the answer never arrives. */
export type Fate = "ok" | "refused" | "lost" | "cut" | "never";
type Quantities = Record<string, number>;

const GROUPS = ["cart-food", "cart-electro"];
const TIME_OUT_MS = 3_000_000;

/** The SKU "food a" belongs to "cart-food". */
const groupOf = (sku: string) => `cart-${sku.split(" ")[0]}`;

/**
 * A shop for the clock of a test. Like the real one it works on the cart that was opened last, knows
 * its lines by position only, and adds to what it holds.
 */
export class PlayedShop {
  private lines: [sku: string, quantity: number][];
  private open: string | undefined;
  /** Every quantity that was set, as "food a 2". */
  readonly changes: string[] = [];
  private running = 0;
  private answeredAt = 0;
  readonly log: string[] = [];

  constructor(
    start: Quantities,
    private fateOf: (sku?: string) => Fate,
    private delay = () => 1000,
  ) {
    this.lines = Object.entries(start);
    const api = CartApi.prototype;
    vi.spyOn(api, "getCartByToken").mockImplementation(() => this.serve("read"));
    vi.spyOn(api, "syncCartContextToParent").mockImplementation(() =>
      this.serve("parent", undefined, () => {
        this.open = undefined;
      }),
    );
    vi.spyOn(api, "getSubCartByGroupId").mockImplementation((group) =>
      this.serve(group, undefined, () => {
        this.open = group;
      }),
    );
    vi.spyOn(api, "getSubCarts").mockImplementation(() =>
      this.answer("groups", undefined, undefined, () =>
        parseSubCarts({
          groups: GROUPS.map((groupId) => ({ groupId, items: this.itemsOf(groupId) })),
        }),
      ),
    );
    vi.spyOn(api, "applyCouponToCart").mockImplementation(() => this.serve("coupon"));
    vi.spyOn(api, "addItemsToCart").mockImplementation((sku, quantity = 1) =>
      this.serve(`add ${sku} ${quantity}`, sku, () => {
        const line = this.lines.find(([id]) => id === sku);
        if (line) line[1] += quantity;
        else this.lines.push([sku, quantity]);
        if (this.open !== groupOf(sku)) this.open = undefined;
      }),
    );
    vi.spyOn(api, "updateItemsToCart").mockImplementation(([change]) => {
      const index = change?.index ?? -1;
      const quantity = change?.quantity ?? 0;
      const meant = this.current()[index]?.[0] ?? "nothing";
      return this.serve(`set ${meant} ${quantity}`, meant, () => {
        const line = this.current()[index];
        if (!line) return;
        line[1] = quantity;
        this.changes.push(`${line[0]} ${quantity}`);
        this.lines = this.lines.filter(([, left]) => left > 0);
      });
    });
  }

  held(group?: string): Quantities {
    return Object.fromEntries(this.lines.filter(([sku]) => !group || groupOf(sku) === group));
  }

  /**
   * Another phone may write only now: the shop knows lines by position, so that nothing could save
   * an app that has just been told the cart.
   */
  isQuiet = () => this.running === 0 && Date.now() - this.answeredAt > 2500;

  setFromOutside(sku: string, quantity: number) {
    this.lines = this.lines.filter(([id]) => id !== sku);
    // At the top, so that all others move.
    if (quantity > 0) this.lines.unshift([sku, quantity]);
  }

  private current() {
    return this.lines.filter(([sku]) => !this.open || groupOf(sku) === this.open);
  }

  private itemsOf(group?: string) {
    return Object.entries(this.held(group)).map(([id, quantity]) => ({
      id,
      quantity,
      productId: `product ${id}`,
    }));
  }

  private serve(name: string, sku?: string, act?: () => void) {
    return this.answer(name, sku, act, () =>
      parseOrderForm({
        id: this.open ?? "cart",
        mainCartId: this.open && "cart",
        items: this.itemsOf(this.open),
      }),
    );
  }

  private async answer<Data>(
    name: string,
    sku: string | undefined,
    act: (() => void) | undefined,
    tell: () => Data,
  ): Promise<Answer<Data>> {
    this.log.push(name);
    const fate = this.fateOf(sku);
    if (fate === "never") {
      await new Promise((resolve) => setTimeout(resolve, TIME_OUT_MS));
      return { kind: "timeout", temporary: true };
    }
    this.running += 1;
    if (fate === "ok" || fate === "cut") act?.();
    const data = tell();
    await new Promise((resolve) => setTimeout(resolve, this.delay()));
    this.running -= 1;
    this.answeredAt = Date.now();
    if (fate === "ok") return { kind: "ok", data };
    return fate === "refused" ? { kind: "server" } : { kind: "cannot-connect", temporary: true };
  }
}
