/** A coupon for the stores or the online shop. */
export interface Offer {
  id: number;
  usage: "Tienda Física" | "Ecommerce" | "Sorpresa (Tienda Física)";
  benefit: string;
  title: string;
  limit: string;
  /** The beginning of a product's name, or a drawing of pictures/art. */
  picture: { product: string } | { art: string };
  /** With 0, today is the coupon's last day. */
  daysLeft: number;
  stores?: string;
  totalUses?: number;
  lastUnits?: boolean;
  badge?: { name: string; art: string };
  /** A code for the cart, the same for all customers. */
  code?: string;
  /** With "personal", each customer gets a code of their own; with "empty", none are left. */
  codePool?: "personal" | "empty";
  /** Set if the coupon was activated before the start. `available` tells whether uses are left. */
  held?: { available: boolean; usedUses: number };
}

const STORE = "Tienda Física";
const ONLINE = "Ecommerce";
const SURPRISE = "Sorpresa (Tienda Física)";

export const offers = {
  yerba: {
    id: 4101,
    usage: STORE,
    benefit: "25% de descuento",
    title: "Yerba mate Tacuarembé",
    limit: "$3.000",
    picture: { product: "Yerba mate con palo Tacuarembé" },
    daysLeft: 12,
  },
  oil: {
    id: 4102,
    usage: STORE,
    benefit: "2do al 70%",
    title: "Aceites de girasol Solmarena",
    limit: "$4.500",
    picture: { product: "Aceite de girasol Solmarena" },
    daysLeft: 2,
    stores: "Granplaza,Vecinal",
  },
  milk: {
    id: 4103,
    usage: STORE,
    benefit: "20% de descuento",
    title: "Leches Lactarina",
    limit: "$2.000 por compra",
    picture: { product: "Leche entera Lactarina 1 L" },
    daysLeft: 20,
    stores: "Granplaza,Vecinal,Rauda",
    totalUses: 3,
    held: { available: true, usedUses: 1 },
  },
  diapers: {
    id: 4104,
    usage: STORE,
    benefit: "30% de descuento",
    title: "Pañales Osolino de todos los talles, en paquetes de 34 a 68 unidades",
    limit: "$12.000",
    picture: { product: "Pañales talle G Osolino" },
    daysLeft: 6,
    stores: "Granplaza,Magno",
    lastUnits: true,
  },
  wine: {
    id: 4105,
    usage: STORE,
    benefit: "35% de descuento",
    title: "Vinos Cerro Alumbre con Tarjeta Mi Norvale",
    limit: "$9.000",
    picture: { product: "Vino Malbec Cerro Alumbre" },
    daysLeft: 9,
    stores: "Granplaza",
    badge: { name: "Tarjeta Mi Norvale", art: "cuotas" },
  },
  soap: {
    id: 4106,
    usage: STORE,
    benefit: "$2.500 de descuento",
    title: "Jabón líquido Burbujel 3 L",
    limit: "$2.500",
    picture: { product: "Jabón líquido para ropa Burbujel" },
    daysLeft: 15,
    stores: "Magno,Vecinal",
  },
  coffee: {
    id: 4107,
    usage: STORE,
    benefit: "15% de descuento",
    title: "Cafés Umbrío",
    limit: "$2.500",
    picture: { product: "Café instantáneo Umbrío" },
    daysLeft: 3,
    stores: "Granplaza,Vecinal",
    held: { available: false, usedUses: 1 },
  },
  tenPercent: {
    id: 4201,
    usage: ONLINE,
    benefit: "10% de descuento",
    title: "Tu próxima compra online",
    limit: "Sin tope",
    picture: { art: "almacen" },
    daysLeft: 14,
    code: "AHORRO10",
  },
  personal: {
    id: 4202,
    usage: ONLINE,
    benefit: "15% de descuento",
    title: "Supermercado, con un código solo para vos",
    limit: "$8.000",
    picture: { art: "frutas-y-verduras" },
    daysLeft: 7,
    codePool: "personal",
  },
  shipping: {
    id: 4203,
    usage: ONLINE,
    benefit: "Envío gratis",
    title: "Envío programado de supermercado",
    limit: "Un envío",
    picture: { art: "envio" },
    daysLeft: 0,
    code: "ENVIOGRATIS",
  },
  soldOut: {
    id: 4204,
    usage: ONLINE,
    benefit: "20% de descuento",
    title: "Perfumería online",
    limit: "$5.000",
    picture: { art: "perfumeria" },
    daysLeft: 10,
    lastUnits: true,
    codePool: "empty",
  },
  // Customers get these coupons by scanning "CuponSorpresa_<id>".
  alfajores: {
    id: 4301,
    usage: SURPRISE,
    benefit: "40%",
    title: "Alfajores Alfajorín",
    limit: "$3.500",
    picture: { product: "Alfajores de dulce de leche" },
    daysLeft: 7,
  },
  iceCream: {
    id: 4302,
    usage: SURPRISE,
    benefit: "50%",
    title: "Helados Heladina",
    limit: "$5.000",
    picture: { product: "Helado de frutilla y crema" },
    daysLeft: 5,
    stores: "Granplaza,Vecinal",
  },
} satisfies Record<string, Offer>;
