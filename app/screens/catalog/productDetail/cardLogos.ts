const ownCredit = require("@/assets/icons/creditCardNVL.svg");
const otherCard = require("@/assets/icons/card-norvale-credit.svg");

/** By the `paymentName` that the catalogue sends. */
export const cardLogos = new Map<string, number>([
  ["Tarjeta de Norvale", ownCredit],
  ["Tarjeta Norvale Mastercard", ownCredit],
  ["Tarjeta Prepaga", require("@/assets/icons/prepaidCardNVL.svg")],
  ["Visa", require("@/assets/icons/visaModal.svg")],
  ["Mastercard", require("@/assets/icons/mastercard.svg")],
  ["American Express", require("@/assets/icons/americanExpress.svg")],
  ["Cabal", require("@/assets/icons/Cabal.svg")],
  ["Diners", require("@/assets/icons/dinersClub.svg")],
  ["Visa Electron", otherCard],
  ["Maestro", otherCard],
  ["Vale", otherCard],
  ["MercadoPagoPro", otherCard],
  ["Efectivo", otherCard],
  ["Wibond", otherCard],
  ["WH Google Pay", otherCard],
]);

export const MAIN_CARDS = [
  "Tarjeta de Norvale",
  "Tarjeta Prepaga",
  "Visa",
  "Mastercard",
  "American Express",
  "Cabal",
];
