import { kept } from "../state";

export const switchedOff = kept(() => new Set<string>());

export const homeFeatures = [
  "Banners",
  "Favoritos",
  "Ahorros",
  "Cupones",
  "Calculadora",
  "DescuentoEmpleadoNVL",
  "Ecommerce",
  "RegistroChatbot",
  "PersonalShopper",
];

export const menuFeatures = [
  "myCoupons",
  "scanner",
  "promotions",
  "pamphlets",
  "branches",
  "eCommerce",
  "myTickets",
  "myProfile",
  "feedback",
  "faq",
  "employeeBenefits",
];

const plain = { iconType: "", tag: false, tagName: "", tagColor: "" };

/** The shortcuts of the store home. */
export const icons = [
  { icon: "promotions_big", title: "Promociones", event: "promociones", authRequired: false },
  { icon: "coupon_big", title: "Mis cupones", event: "mis_cupones", authRequired: true },
  {
    icon: "surprise",
    title: "Cupón sorpresa",
    event: "cupon_sorpresa",
    authRequired: true,
    iconType: "animated",
    tag: true,
    tagName: "Nuevo",
    tagColor: "#C2410C",
  },
  { icon: "shopList_big", title: "Lista de compras", event: "lista_compras", authRequired: true },
  { icon: "ticket_big", title: "Mis tickets", event: "tickets_compra", authRequired: true },
  {
    icon: "calculator",
    title: "Calculadora de compras",
    event: "calculadora_home",
    authRequired: true,
  },
  { icon: "pamphlets_big", title: "Folletos", event: "folletos", authRequired: false },
  {
    icon: "creditCardNvl_big",
    title: "Tarjeta Norvale",
    event: "tarjeta_mi_norvale",
    authRequired: false,
  },
  { icon: "map_big", title: "Sucursales", event: "sucursales", authRequired: false },
  { icon: "store_big", title: "Tienda web", event: "ecommerce", authRequired: false },
].map((icon, index) => ({ order: index + 1, ...plain, ...icon }));
