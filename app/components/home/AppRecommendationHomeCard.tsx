export function AppRecommendationHomeCard() {
  return null;
}
