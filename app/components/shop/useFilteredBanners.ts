type Entry = { active?: boolean; order?: unknown };

/** What a carousel shows of its entries: those that are on, orders under way before the banners. */
export function useFilteredBanners<Shown extends Entry>(entries: Shown[]) {
  const activeBanners = entries
    .filter(({ active = true }) => active)
    .sort((one, other) => rankOf(one) - rankOf(other));
  return { activeBanners, hasActiveBanners: activeBanners.length > 0 };
}

/** The `order` of an order under way is its record, not a rank. */
function rankOf({ order = 0 }: Entry): number {
  return typeof order === "number" ? order : Number.NEGATIVE_INFINITY;
}
