import { drawingOf } from "./drawingOf";
import { promotionOf, reduced } from "./promotions";
import type { Row } from "./rows";
import { sellers } from "./sellers";
import type { Product, Sku } from "./types";
import { numberFor } from "./words";

const numberIn = (text?: string) => (text ? Number(text) : undefined);

function withCheckDigit(digits: string): string {
  const sum = [...digits].reduce((sum, digit, at) => sum + Number(digit) * (at % 2 ? 3 : 1), 0);
  return digits + ((10 - (sum % 10)) % 10);
}

function nameOf({ title, brand, size, options }: Row): string {
  if (options.step) return `${title} x kg`;
  return [title, "unbranded" in options ? "" : brand, size].filter(Boolean).join(" ");
}

function skusOf(row: Row, product: Product): Sku[] {
  const { colors, sizes, models, stock, soldOut } = row.options;
  const listPrice = Math.round(row.pesos * 100);
  const variants = ((colors ?? models)?.split(",") ?? [undefined]).flatMap((shade) =>
    (sizes?.split(",") ?? [undefined]).map((size) => ({ shade, size })),
  );
  return variants.map(({ shade, size }, at) => {
    const id = product.id + String(at + 1).padStart(2, "0");
    const variant = [shade, size].filter(Boolean);
    const isSoldOut = soldOut?.split(",").includes(variant.join("/"));
    return {
      id,
      // The prefix 779 stands for Argentina.
      ean: withCheckDigit(`779${id}`),
      product,
      name: [product.name, ...variant].join(" "),
      color: colors && shade,
      size,
      listPrice,
      price: reduced(listPrice, product.promotion),
      stock: isSoldOut ? 0 : (numberIn(stock) ?? 120 + numberFor(id, 400)),
      drawing: drawingOf(row, shade),
    };
  });
}

export function productOf(row: Row): Product {
  const { brand, size, categories, options } = row;
  const name = nameOf(row);
  const seller = Object.values(sellers).find(({ id }) => id === options.seller);
  const ownGroup = "electro" in options ? "electro" : "food";
  const specs = Object.entries(options).filter(([label]) => /^\p{Lu}/u.test(label));
  const product: Product = {
    // The id is calculated from the name, so new rows in a table change no other product's id.
    id: String(1_000_000 + numberFor(name, 9_000_000)),
    name,
    brand,
    size,
    description: `${name}. ${row.advice}`,
    rank: row.rank,
    categories,
    seller: seller ?? sellers.norvale,
    group: seller ? "outside" : ownGroup,
    unit: options.step ? "kg" : "un",
    multiplier: numberIn(options.step) ?? 1,
    promotion: options.promo ? promotionOf(options.promo) : undefined,
    minQuantity: numberIn(options.min),
    maxQuantity: numberIn(options.max),
    isReturnable: "returnable" in options,
    largeStoresOnly: "large" in options,
    isAssorted: "assorted" in options,
    specs: Object.fromEntries(specs.map(([label, text = ""]) => [label, text])),
    get skus() {
      return skus;
    },
  };
  const [first, ...others] = skusOf(row, product);
  if (!first) throw new Error(`"${name}" has no SKU`);
  const skus: Product["skus"] = [first, ...others];
  return product;
}
