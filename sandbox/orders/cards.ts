export interface Card {
  id: string;
  name: string;
  group: "creditCard" | "debitCard" | "digitalWallet";
  lastDigits: string;
  /** The numbers of instalments that the card offers, all without interest. */
  plans: number[];
  hasFunds: boolean;
}

export interface Charge {
  card: Card;
  installments: number;
}

const single = { plans: [1], hasFunds: true };

export const CREDIT: Card = {
  id: "credit",
  name: "Finvale",
  group: "creditCard",
  lastDigits: "4821",
  plans: [1, 3, 6],
  hasFunds: true,
};

export const CARDS: Card[] = [
  CREDIT,
  { ...single, id: "debit", name: "Débito Austral", group: "debitCard", lastDigits: "7305" },
  {
    ...single,
    id: "empty",
    name: "Prepaga Ceibo",
    group: "debitCard",
    lastDigits: "0002",
    hasFunds: false,
  },
];

/** The customer's balance in the digital wallet, offered only on the wallet's own page. */
export const WALLET: Card = {
  ...single,
  id: "wallet",
  name: "Billetera",
  group: "digitalWallet",
  lastDigits: "9917",
};
