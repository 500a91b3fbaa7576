export const shop = {
  "promoScreen.promosOfMonth": "Promos del mes de {{month}}",
  "promoScreen.legalContent": "Contenido legal",
  "favoriteBranch.selectBranch": "Elegí una sucursal",
  "favoriteBranch.deliveryPlace": "Lugar de entrega: {{place}}",
  "shopTabs.cart": "Carrito, {{products}}",
  "promoScreen.percentage": "%",
};
