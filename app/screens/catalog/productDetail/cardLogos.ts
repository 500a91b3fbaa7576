const ownCredit = require("@/assets/icons/creditCardNVL.svg");
const ownPrepaid = require("@/assets/icons/prepaidCardNVL.svg");
const visa = require("@/assets/icons/visaModal.svg");
const mastercard = require("@/assets/icons/mastercard.svg");
const americanExpress = require("@/assets/icons/americanExpress.svg");
const cabal = require("@/assets/icons/Cabal.svg");
const otherCard = require("@/assets/icons/card-norvale-credit.svg");

/** Keyed by the `paymentName` that the catalogue sends. */
export const cardLogos = new Map<string, number>([
  ["Tarjeta de Norvale", ownCredit],
  ["Tarjeta Norvale Mastercard", ownCredit],
  ["Tarjeta Prepaga", ownPrepaid],
  ["Visa", visa],
  ["Mastercard", mastercard],
  ["American Express", americanExpress],
  ["Cabal", cabal],
  ["Diners", require("@/assets/icons/dinersClub.svg")],
  ["Visa Electron", otherCard],
  ["Maestro", otherCard],
  ["Vale", otherCard],
  ["MercadoPagoPro", otherCard],
  ["Efectivo", otherCard],
  ["Wibond", otherCard],
  ["WH Google Pay", otherCard],
]);

export const mainCardImages = {
  norvaleCredit: ownCredit,
  norvalePrepaid: ownPrepaid,
  visa,
  mastercard,
  americanExpress,
  cabal,
};
