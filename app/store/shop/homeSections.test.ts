import { expect, test } from "vitest";
import { readHomeContent, readHomeProducts } from "@/services/shop/readAnswers";
import { setEcommerceHome, setEcommerceHomeProducts } from "@/store/shop/ecommerceHome";
import { selectBanners, selectCarousels, selectPromoSections } from "@/store/shop/homeSections";
import { store } from "@/store/store";

function stateWith(content: object, products: object = {}) {
  store.dispatch(setEcommerceHome(readHomeContent(content)));
  store.dispatch(setEcommerceHomeProducts(readHomeProducts(products)));
  return store.getState();
}

const entry = (slot: string, ...variants: object[]) => ({ active: true, slot, variants });
const banner = (imageUrl: string, active = true) => ({ imageUrl, active });
const filled = (title: string, active = true) => ({
  title,
  active,
  products: [{ productId: "1" }],
});

const productCarousels = [
  entry("10", filled("Lo mejor de la COLECCION NORVALE")),
  entry("3", { title: "Vacío", active: true }, filled("Segundo")),
  { ...entry("0", filled("Apagado")), active: false },
  entry("2", filled("Dos", false)),
  entry("x", filled("Uno")),
  entry("11", filled("Quinto")),
];

test("the home takes the first variants of four slots, and every other one that shows lies on blue", () => {
  const carousels = selectCarousels(stateWith({}, { productCarousels }));
  expect(carousels).toMatchObject([
    { title: "Uno", shouldHaveBlueBackground: true, isNorvaleCollection: false },
    { title: "Dos", shouldHaveBlueBackground: false },
    null,
    { shouldHaveBlueBackground: true, isNorvaleCollection: true },
  ]);
});

test("the home passes over a banner whose first variant is off; the promotions take its next", () => {
  const banners = [entry("3", banner("c")), entry("1", banner("a", false), banner("b"))];
  const state = stateWith({ banners }, { promotionsBanner: banners, productCarousels });
  const promos = selectPromoSections(state);
  expect(selectBanners(state).map(({ imageUrl }) => imageUrl)).toEqual(["c"]);
  expect(promos.banners.map(({ imageUrl }) => imageUrl)).toEqual(["b", "c"]);
  expect(promos.carousels.map(({ title }) => title.slice(0, 7))).toEqual([
    "Uno",
    "Segundo",
    "Lo mejo",
    "Quinto",
  ]);
});
