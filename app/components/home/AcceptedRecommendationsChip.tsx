export function AcceptedRecommendationsChip() {
  return null;
}
