/**
 * The placeholder's height and the large cards' least height. They are equal, so that what follows
 * on the home stays in place when the card arrives.
 */
export const CARD_HEIGHT = 160;

export type WeeklyFavorite = {
  /** The user has a weekly favourite, valid or expired. */
  selected?: boolean;
  isAuth?: boolean;
  /** The favourite could not be fetched, and the app holds none from an earlier answer. */
  error?: boolean;
  /** `title` is the favourite's name, `description` its benefit. */
  title?: string;
  description?: string;
  isValid?: boolean;
  /** An ISO date-time. */
  expirationDate?: string;
  /** The benefit offered to users who have not chosen a favourite, such as "20%". */
  benefit?: string | null;
  isLoadingBenefit?: boolean;
  /** If this is given, the large card of a chosen favourite shows no picture. */
  category?: unknown;
  onCardPress?: () => void;
};

export function shownBenefit(benefit: WeeklyFavorite["benefit"]) {
  return benefit || "-%";
}
