import type { Product, Sku } from "@/services/catalog/types";

/** The id of a colour or size. An id that the product lacks counts as no choice. */
export type Selection = string | null;

export type ColorOption = { id: string; name: string; imageUrl?: string; available: boolean };
export type SizeOption = { id: string; label: string; available: boolean };

type Dimension = "Color" | "Talle";

/** `available` tells whether an option is in stock together with the other chosen option. */
export function mapVariants(
  product: Product,
  selectedColor: Selection = null,
  selectedSize: Selection = null,
): { colors: ColorOption[]; sizes: SizeOption[] } {
  return {
    colors: valuesOf(product, "Color").map(({ id, name }) => ({
      id,
      name,
      imageUrl: product.items.find((sku) => matches(sku, "Color", name))?.images[0]?.imageUrl,
      available: findSelectedItem(product, id, selectedSize) !== null,
    })),
    sizes: valuesOf(product, "Talle").map(({ id, name }) => ({
      id,
      label: name,
      available: findSelectedItem(product, selectedColor, id) !== null,
    })),
  };
}

/** The first SKU in stock that has the chosen colour and size. */
export function findSelectedItem(
  product: Product,
  selectedColor: Selection,
  selectedSize: Selection,
): Sku | null {
  const fits = (dimension: Dimension, selection: Selection) => {
    const value = valuesOf(product, dimension).find(({ id }) => id === selection);
    return (sku: Sku) => !value || matches(sku, dimension, value.name);
  };
  const fitting = product.items.filter(fits("Color", selectedColor));
  return fitting.filter(fits("Talle", selectedSize)).find(isInStock) ?? null;
}

export function choiceOf(product: Product, skuId: string | undefined) {
  const sku = product.items.find(({ itemId }) => itemId === skuId);
  const idIn = (dimension: Dimension) =>
    valuesOf(product, dimension).find(({ name }) => sku && matches(sku, dimension, name))?.id;
  return { color: idIn("Color") ?? null, size: idIn("Talle") ?? null };
}

export function withSkuFirst(product: Product, skuId: string | undefined): Product {
  const first = product.items.filter(({ itemId }) => itemId === skuId);
  const others = product.items.filter(({ itemId }) => itemId !== skuId);
  return { ...product, items: [...first, ...others] };
}

function valuesOf({ skuSpecifications }: Product, dimension: Dimension) {
  const values = skuSpecifications.find(({ name }) => isSame(name, dimension))?.values ?? [];
  return values.map(({ id, name }) => ({ id: id ?? name, name }));
}

function matches(sku: Sku, dimension: Dimension, name: string) {
  return isSame(sku.skuSpecifications[dimension], name);
}

function isSame(one: string | undefined, other: string) {
  return one?.trim().toLowerCase() === other.trim().toLowerCase();
}

function isInStock({ sellers }: Sku) {
  return (sellers[0]?.commertialOffer?.availableQuantity ?? 0) > 0;
}
