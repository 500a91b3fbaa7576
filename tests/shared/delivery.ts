import type { Page } from "playwright-core";
import { press, seeHeading } from "./screen";

export const card = (page: Page, name: string) => page.getByRole("radio", { name });

export const OPTIONS = "Elegí cómo querés recibir tu pedido";

export async function chooseOption(
  page: Page,
  option: "Retiro o Drive" | "Envío a Domicilio" | "Entrega Inmediata",
) {
  await seeHeading(page, OPTIONS);
  await card(page, option).click();
  await press(page, "Siguiente");
}

export async function searchAddress(page: Page, typed: string, found: string) {
  // This import builds the sandbox's city, so that the app's first search doesn't time out.
  await import("../../sandbox/map/addresses");
  await page.getByRole("textbox", { name: "Buscar nueva dirección" }).fill(typed);
  await page.getByRole("button", { name: found }).first().click();
}
