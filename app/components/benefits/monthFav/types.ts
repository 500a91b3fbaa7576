/** Height of the placeholder and least height of the large cards, so that the home doesn't jump. */
export const CARD_HEIGHT = 160;

/** The state of the weekly favourite, as every variant of its card gets it. */
export type WeeklyFavorite = {
  /** The user has a weekly favourite. */
  selected?: boolean;
  isAuth?: boolean;
  /** Fetching the favourite failed. */
  error?: boolean;
  /** Name and benefit of the chosen favourite. */
  title?: string;
  description?: string;
  isValid?: boolean;
  /** An ISO date-time. */
  expirationDate?: string;
  /** The benefit that a weekly favourite gives now, such as "20%". */
  benefit?: string | null;
  isLoadingBenefit?: boolean;
  /** When given, the large card of a chosen favourite leaves its picture out. */
  category?: unknown;
  onCardPress?: () => void;
};

export function shownBenefit(benefit: WeeklyFavorite["benefit"]) {
  return benefit || "-%";
}
