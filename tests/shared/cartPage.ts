import type { Page } from "playwright-core";
import { allProducts } from "../../sandbox/catalog/catalog";

/** The tab of the cart, once its number of products is `productCount`. */
export function cartTab(page: Page, productCount: number) {
  const has = page.getByText(String(productCount), { exact: true });
  return page.getByRole("tab", { name: "Carrito" }).filter({ has });
}

/** Opens the cart or, if there are several, the choice between them. */
export const openCart = (page: Page, productCount: number) => cartTab(page, productCount).click();

export async function shownTotal(page: Page): Promise<number | null> {
  const [text] = await page.getByTestId("checkout-total").filter({ visible: true }).allInnerTexts();
  const amount = text?.split("$")[1];
  return amount ? Number(amount.replaceAll(".", "").replace(",", ".")) : null;
}

/** Without returnable products, because the cart would ask about their containers. */
export function groceries(count: number): Record<string, number> {
  const skus = allProducts()
    .filter((one) => one.group === "food" && !one.isReturnable && !one.minQuantity)
    .flatMap((one) => one.skus.filter(({ stock }) => stock > 10).slice(0, 1));
  const step = Math.floor(skus.length / count);
  const chosen = skus.filter((_, position) => position % step === 0).slice(0, count);
  return Object.fromEntries(chosen.map(({ id }) => [id, 1]));
}
