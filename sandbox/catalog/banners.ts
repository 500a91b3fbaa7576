import { type Collection, collections } from "./collections";

export interface Advert {
  title: string;
  text: string;
  /** The text of the button in the picture. */
  offer?: string;
  colors: [from: string, to: string, offer: string];
  /** The products in the picture, by the beginning of their names. */
  shows: string[];
  /** What a press on the banner opens: a collection, or one or more category paths. */
  opens: Collection | string | string[];
}

export const banners = {
  offers: {
    title: "Ofertas de la semana",
    text: "En bebidas, almacén y limpieza",
    offer: "Hasta 35% OFF",
    colors: ["#0a4fa8", "#c8102e", "#ffc21a"],
    shows: ["Gaseosa cola Chispola", "Aceite de girasol Solmarena", "Galletitas con chips"],
    opens: collections.offers,
  },
  members: {
    title: "Precios Mi\u00a0Norvale",
    text: "Tus marcas de siempre, más baratas por ser socio",
    offer: "Solo para socios",
    colors: ["#43237f", "#7d3fb5", "#ffd9a0"],
    shows: ["Leche chocolatada", "Café instantáneo", "Yerba mate con palo"],
    opens: collections.members,
  },
  electro: {
    title: "Renová tu\u00a0casa",
    text: "Heladeras, lavarropas y televisores",
    offer: "Hasta 12 cuotas",
    colors: ["#101c45", "#0b6fc2", "#8fe8ff"],
    shows: ["Heladera con freezer", "Lavarropas automático"],
    opens: "electro",
  },
  // This banner has no button, because the app shows a countdown in its place.
  flash: {
    title: "Ofertas relámpago",
    text: "Llevá más y pagá menos",
    colors: ["#b80f26", "#f57a14", "#ffffff"],
    shows: ["Puré de tomate Quintalia", "Lavavajillas limón", "Papas fritas clásicas"],
    opens: collections.multiples,
  },
  barbecue: {
    title: "Hoy se hace asado",
    text: "Carne, carbón y un buen vino",
    offer: "Armá tu parrilla",
    colors: ["#3a1410", "#a8321c", "#ffd98a"],
    shows: ["Carbón vegetal", "Bife de chorizo", "Vino Malbec"],
    opens: collections.barbecue,
  },
  pets: {
    title: "Ellos también comen rico",
    text: "Alimento para perros de todas las edades",
    offer: "Ver alimentos",
    colors: ["#0b5f5c", "#19a08f", "#ffe75c"],
    shows: ["Alimento húmedo para perros", "Alimento para perros adultos"],
    opens: ["mascotas", "mascotas/perros"],
  },
  secondUnit: {
    title: "La segunda, más barata",
    text: "En gaseosas, cervezas y perfumería",
    offer: "Hasta 80% OFF",
    colors: ["#8c1258", "#e8488a", "#ffe75c"],
    shows: ["Shampoo rulos", "Cerveza rubia Zorzalera", "Gaseosa cola Chispola"],
    opens: collections.secondUnit,
  },
  ownBrand: {
    title: "Colección Norvale",
    text: "La misma calidad, a mejor precio",
    offer: "Conocela",
    colors: ["#0a4fa8", "#2f95e8", "#ffffff"],
    shows: ["Aceite de girasol Norvale", "Arroz largo fino Norvale", "Yerba mate Norvale"],
    opens: collections.ownBrand,
  },
} satisfies Record<string, Advert>;
