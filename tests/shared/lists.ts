import type { Page } from "playwright-core";

export function openLists(page: Page) {
  return page.getByRole("button", { name: "Lista de compras", exact: true }).first().click();
}

export const listCard = (page: Page, name: string) =>
  page.getByRole("link", { name: `${name} Integrantes` });

export async function openList(page: Page, name: string) {
  await openLists(page);
  await listCard(page, name).click();
  await page.getByText(/^Completados/).waitFor();
}
