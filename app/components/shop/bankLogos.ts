import type { ImageProps } from "expo-image";

export type Logo = NonNullable<ImageProps["source"]>;

/** The app's logos, each with the file names of the uploaded pictures that it replaces. */
const LOGOS: [logo: () => Logo, fileNames: string[]][] = [
  [
    ownCardLogo,
    [
      "75x45-minvl-credito.png",
      "nvl-credito-horizontal.png",
      "nvl-credito-horizontal.webp",
      "Captura de pantalla 2026-01-08 172755.png",
      "Logo-MiNVL-Clasico_382x12511.png",
      "tarjeta-cuenta-digital.webp",
      "tarjeta-cuenta-digital-chica.png",
    ],
  ],
  [() => require("@/assets/icons/prepaidCardNVL.svg"), ["prepaidCardNVL.png"]],
  [
    () => require("@/assets/cards/banco-nacion.svg"),
    ["banco-nacion.png", "banco-nacion.webp", "bna.png", "logo-modo.png"],
  ],
  [
    () => require("@/assets/cards/patagonia.svg"),
    ["patagonia.png", "patagonia.webp", "patagonia - copia.png"],
  ],
  [
    () => require("@/assets/cards/naranja-x.svg"),
    ["NaranjaX-02 (1).png", "NaranjaX-02 (1).webp", "NaranjaX-logoxxx.png", "naranja-x.png"],
  ],
  [
    () => require("@/assets/cards/club_lanacion.svg"),
    ["club_lanacion.webp", "club_lanacion.png", "club_lanacion (1).webp"],
  ],
  [
    () => require("@/assets/cards/tarjeta-visa.svg"),
    ["tarjeta-visa.png", "tarjeta-visa.webp", "visa.png", "visa (3).png"],
  ],
  [
    () => require("@/assets/icons/mastercard.svg"),
    ["mastercard.png", "mc.webp", "mc.png", "tarjeta-mastercad.png"],
  ],
  [() => require("@/assets/icons/americanExpress.svg"), ["americanExpress.png"]],
  [() => require("@/assets/icons/Cabal.svg"), ["Cabal.png"]],
  [
    () => require("@/assets/cards/mercadopago.svg"),
    ["mercadopago.webp", "mercadopago.png", "mercadopago_ok.png"],
  ],
  [
    () => require("@/assets/cards/cuenta-dni.svg"),
    [
      "Cuenta_dni.webp",
      "Cuenta_dni.png",
      "cuenta-dni.png",
      "Cuenta-DNI-Banco-Provincia-Logo-Vector.svg-.png",
    ],
  ],
  [
    () => require("@/assets/cards/galicia.svg"),
    ["galicia (1).webp", "galicia (1).png", "galicia.png", "Logo_Banco_Galicia.svg.png"],
  ],
  [
    () => require("@/assets/cards/anses.svg"),
    ["anses.png", "anses.webp", "Anses_logo_texto.svg.png", "images.png"],
  ],
];

function ownCardLogo(): Logo {
  return require("@/assets/icons/creditCardNVL.svg");
}

/** The file name must match exactly, capitals included. Any other name returns the fallback. */
export function getBankImageSource(
  fileName: string,
  fallback: Logo | null = ownCardLogo(),
): Logo | null {
  return LOGOS.find(([, fileNames]) => fileNames.includes(fileName))?.[0]() ?? fallback;
}

export const getImageSource = (fileName: string) => getBankImageSource(fileName, null);
