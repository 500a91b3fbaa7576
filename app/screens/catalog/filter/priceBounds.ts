import { useEffect } from "react";
import { setOriginalPriceRange } from "@/store/catalog/catalog";
import type { OriginalPriceRange } from "@/store/catalog/catalogState";
import type { ProductRow } from "@/store/catalog/productRows";
import { useAppDispatch, useAppSelector } from "@/store/hooks";

const UNKNOWN = { min: 0, max: 10_000 };

/** An applied price range doesn't change the ends of the slider. */
export function usePriceBounds(): { min: number; max: number } {
  const dispatch = useAppDispatch();
  const rows = useAppSelector(({ catalog }) => catalog.searchResults);
  const isNarrowed = useAppSelector(({ catalog }) => catalog.appliedPriceRange !== null);
  const held = useAppSelector(({ catalog }) => catalog.originalPriceRange);

  useEffect(() => {
    const bounds = isNarrowed ? null : priceBounds(rows ?? []);
    if (bounds && bounds.signature !== held?.signature) dispatch(setOriginalPriceRange(bounds));
  }, [rows, isNarrowed, held, dispatch]);

  return held ?? UNKNOWN;
}

export function priceBounds(rows: Pick<ProductRow, "id" | "price">[]): OriginalPriceRange | null {
  const prices = rows.map(({ price }) => price).filter((price) => price > 0);
  if (prices.length === 0) return null;
  const firstIds = rows.slice(0, 5).map(({ id }) => id);
  return {
    min: Math.floor(Math.min(...prices)),
    max: Math.ceil(Math.max(...prices)),
    signature: firstIds.join("-"),
  };
}
