import type { Page } from "playwright-core";

/** Earlier screens of the stack stay in the page, hidden; roles find only the one in front. */
export const press = (page: Page, name: string) =>
  page.getByRole("button", { name, exact: true }).click();

export const card = (page: Page, name: string) => page.getByRole("radio", { name });

export const see = (page: Page, heading: string) =>
  page.getByRole("heading", { name: heading, exact: true }).waitFor();

export const OPTIONS = "Elegí cómo querés recibir tu pedido";

export async function chooseOption(
  page: Page,
  option: "Retiro o Drive" | "Envío a Domicilio" | "Entrega Inmediata",
) {
  await see(page, OPTIONS);
  await card(page, option).click();
  await press(page, "Siguiente");
}

/** Types into the address search and takes the first suggestion that holds `found`. */
export async function searchAddress(page: Page, typed: string, found: string) {
  await page.getByRole("textbox", { name: "Buscar nueva dirección" }).fill(typed);
  await page.getByRole("button", { name: found }).first().click();
}
