import { expect, test } from "vitest";
import { INSETS, WINDOW } from "./phone/device";
import { above, endOf, frameOf } from "./phone/screen";
import { phone, press, restart, signIn, visit } from "./shared/phoneApp";

test("names, prices and buttons stay in view when a foldable is closed or a tablet's screen is split", async () => {
  const small = { ...WINDOW };
  const large = { width: 1000, height: 1280 };
  await phone.resize(large);
  restart();
  const lastWayIn = await phone.find("Quiero ingresar sin loguearme");
  await phone.resize(small);
  expect(endOf(lastWayIn)).toBeLessThanOrEqual(small.height - INSETS.bottom);

  await phone.resize(large);
  await signIn();
  await phone.resize(small);
  await press("Compra online", "VER TODAS: Ofertas de la semana");
  expect(frameOf(await phone.find(/^Agregar /)).width).toBeGreaterThan(80);
  expect(phone.squeezedTexts()).toEqual([]);
  await visit("Cart");
  const footer = await phone.find("Total");
  expect(endOf(await phone.find("Repetir última compra"))).toBeLessThan(frameOf(footer).y);
  await visit("Savings");
  const tips = above(await phone.find(/^Ver más: /)).find(({ type }) => /ContentView/.test(type));
  expect(tips && frameOf(tips).width % small.width, "pages as wide as the window").toBe(0);

  await phone.resize({ ...small, height: 320 });
  // Fails if the title has no room.
  await visit("MyTickets");
});
