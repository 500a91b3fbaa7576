export const shop = {
  "promoScreen.promosOfMonth": "Promos del mes de {{month}}",
  "promoScreen.percentage": "%",
};
