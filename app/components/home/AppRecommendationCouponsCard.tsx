export function AppRecommendationCouponsCard() {
  return null;
}
