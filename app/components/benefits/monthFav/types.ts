/**
 * The minimum height of the large card. Its placeholder has the same height, so that the content
 * below stays in place.
 */
export const CARD_HEIGHT = 160;

export type WeeklyFavorite = {
  /** The user has a weekly favourite, valid or expired. */
  selected?: boolean;
  isAuth?: boolean;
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
