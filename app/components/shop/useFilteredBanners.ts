type Entry = { active?: boolean; order?: unknown };

/** The active entries of a carousel: first the customer's orders, then the banners by `order`. */
export function useFilteredBanners<Shown extends Entry>(entries: Shown[]) {
  const activeBanners = entries
    .filter(({ active = true }) => active)
    .sort((one, other) => rankOf(one) - rankOf(other));
  return { activeBanners, hasActiveBanners: activeBanners.length > 0 };
}

/**
 * In a banner, `order` is a number to sort by. In a tracking entry, `order` is the customer's
 * order.
 */
function rankOf({ order = 0 }: Entry): number {
  return typeof order === "number" ? order : Number.NEGATIVE_INFINITY;
}
