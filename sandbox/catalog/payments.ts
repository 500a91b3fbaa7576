import type { Cents, Product, Sku } from "./types";

const CARDS = ["Visa", "Mastercard", "American Express", "Cabal"];

/** `interest` is in per cent, and charged only on plans longer than the free instalments. */
const PLANS = [
  { count: 1, interest: 0 },
  { count: 3, interest: 9 },
  { count: 6, interest: 18 },
  { count: 12, interest: 38 },
  { count: 18, interest: 60 },
];

export const pesos = (amount: Cents) => Math.round(amount) / 100;

/** The most instalments that every credit card offers without interest. */
export function freeInstalments({ group, skus }: Product): number {
  if (group === "food" || skus[0].price < 50_000_00) return 1;
  return skus[0].price < 400_000_00 ? 6 : 12;
}

/** Like `freeInstalments`, for the retailer's own card. */
export function ownCardInstalments(product: Product): number {
  const free = freeInstalments(product);
  return free === 12 && product.group === "electro" ? 18 : Math.max(3, free);
}

function plans(price: Cents, free: number, most: number) {
  return PLANS.filter(({ count }) => count <= most).map(({ count, interest }) => {
    const interestRate = count <= free ? 0 : interest;
    const total = (price * (100 + interestRate)) / 100;
    return { count, installmentValue: pesos(total / count), interestRate, total: pesos(total) };
  });
}

export function paymentsOf({ price, product }: Sku) {
  const [free, own] = [freeInstalments(product), ownCardInstalments(product)];
  const most = product.group === "food" ? 3 : 12;
  return {
    bestFinancing: { numberOfInstallments: free, installmentValue: pesos(price / free) },
    paymentOptions: [
      { paymentName: "Tarjeta de Norvale", installments: plans(price, own, Math.max(own, most)) },
      { paymentName: "Tarjeta Prepaga", installments: plans(price, 1, 1) },
      ...CARDS.map((paymentName) => ({ paymentName, installments: plans(price, free, most) })),
    ],
  };
}
