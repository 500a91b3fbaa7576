/**
 * `picture` names a drawing of pictures/art, without its "-ancho". A press opens the screen `path`
 * or the page `page` of the retailer's site.
 */
export const banners = [
  { id: 71, fileName: "Tus cupones te esperan", picture: "tus-cupones", path: "MyCoupons" },
  { id: 72, fileName: "Calculá tu compra", picture: "calcula-tu-compra", path: "Scanner" },
  { id: 73, fileName: "Mirá cuánto ahorraste", picture: "tus-ahorros", path: "Savings" },
  { id: 74, fileName: "Una lista entre todos", picture: "lista-compartida", path: "ShopListMain" },
  { id: 75, fileName: "Envío gratis a tu casa", picture: "envio-gratis", page: "promociones" },
];

/** The newest comes first. */
export const notifications = [
  {
    hoursAgo: 2,
    title: "¡Tenés cupones nuevos!",
    body: "Activalos y usalos en tu próxima compra.",
    path: "MyCoupons",
  },
  {
    hoursAgo: 29,
    title: "Salió el folleto de la semana",
    body: "Hasta 35% de descuento en almacén, bebidas y limpieza.",
    path: "Folletos",
  },
  {
    hoursAgo: 100,
    title: "Elegí tu favorito semanal",
    body: "Un descuento en el producto que más llevás, durante siete días.",
    path: "FavoriteCategories",
  },
  {
    hoursAgo: 150,
    title: "Miércoles de descuentos con bancos y billeteras virtuales",
    body: "Mirá con qué medio de pago te conviene comprar esta semana.",
    page: "descuentos-bancarios",
  },
  {
    hoursAgo: 300,
    title: "Horarios del feriado",
    body: "Nuestras sucursales abren de 9 a 21 h.",
  },
];

export const survey = {
  id: 12,
  questions: [
    {
      id: 31,
      surveyId: 12,
      question: "¿Cómo fue tu experiencia con la App Norvale?",
      answers: [{ answer: "mala" }, { answer: "regular" }, { answer: "buena" }],
    },
  ],
};

export const popUp = {
  pop_id: 8,
  pop_title: "Retirá tu compra online sin cargo",
  pop_description: "Hacé tu pedido desde la app y pasá a buscarlo por tu sucursal más cercana.",
};
