import { filled, type IconImage, line, picture } from "@/components/base/iconImages";
import { colors } from "@/theme/colors";

const caretLeft = line(() => require("lucide-react-native/icons/chevron-left"));
const norvaleMagno = picture(() => require("@/assets/icons/norvale-magno.svg"));
const branch = line(() => require("lucide-react-native/icons/map"));
const marketplaceStore = line(() => require("lucide-react-native/icons/store"));

/** Every icon by its name: components and services ask for them by these names alone. */
export const iconRegistry = {
  // Arrows and marks
  back: caretLeft,
  caretLeft,
  caretRight: line(() => require("lucide-react-native/icons/chevron-right")),
  caretUp: line(() => require("lucide-react-native/icons/chevron-up")),
  caretDown: line(() => require("lucide-react-native/icons/chevron-down")),
  chevronLeft: line(() => require("lucide-react-native/icons/chevron-left")),
  chevronRight: line(() => require("lucide-react-native/icons/chevron-right")),
  arrow: line(() => require("lucide-react-native/icons/arrow-right")),
  arrowCircle: line(() => require("lucide-react-native/icons/circle-arrow-right")),
  arrowsUp: line(() => require("lucide-react-native/icons/chevrons-up")),
  btnBack: line(() => require("lucide-react-native/icons/rotate-ccw")),
  close: line(() => require("lucide-react-native/icons/x")),
  x: line(() => require("lucide-react-native/icons/x")),
  crossCircle: line(() => require("lucide-react-native/icons/circle-x")),
  crossCircleBg: picture(() => require("@/assets/icons/cross-circle-filled.svg"), 24),
  check: line(() => require("lucide-react-native/icons/check")),
  checkCircleFill: picture(() => require("@/assets/icons/check-circle-filled.svg"), 24),
  CircleCheckFill: picture(() => require("@/assets/icons/check-circle-white.svg"), 24),
  snackbarCheck: line(() => require("lucide-react-native/icons/circle-check")),
  plus: line(() => require("lucide-react-native/icons/plus")),
  plusCircle: line(() => require("lucide-react-native/icons/circle-plus")),
  minus: line(() => require("lucide-react-native/icons/minus")),
  more: line(() => require("lucide-react-native/icons/ellipsis")),

  // Actions
  edit: line(() => require("lucide-react-native/icons/square-pen")),
  pencil: line(() => require("lucide-react-native/icons/pencil")),
  trash: line(() => require("lucide-react-native/icons/trash-2")),
  copy: line(() => require("lucide-react-native/icons/copy")),
  share: line(() => require("lucide-react-native/icons/share-2")),
  download: line(() => require("lucide-react-native/icons/download")),
  refresh: line(() => require("lucide-react-native/icons/refresh-cw")),
  search: line(() => require("lucide-react-native/icons/search")),
  filter: line(() => require("lucide-react-native/icons/sliders-horizontal")),
  settings: line(() => require("lucide-react-native/icons/settings")),
  view: line(() => require("lucide-react-native/icons/eye")),
  hidden: line(() => require("lucide-react-native/icons/eye-off")),
  lock: line(() => require("lucide-react-native/icons/lock")),
  leave: line(() => require("lucide-react-native/icons/log-out")),
  doorOut: picture(() => require("@/assets/icons/door-out.svg"), 24),
  delete_account: line(() => require("lucide-react-native/icons/user-x")),
  microphone: line(() => require("lucide-react-native/icons/mic")),
  phone: line(() => require("lucide-react-native/icons/phone")),
  chat: line(() => require("lucide-react-native/icons/message-circle-more")),
  faq: line(() => require("lucide-react-native/icons/circle-question-mark")),
  feedback: line(() => require("lucide-react-native/icons/message-circle-question-mark")),
  menu_big: line(() => require("lucide-react-native/icons/menu")),

  // Information
  info: line(() => require("lucide-react-native/icons/info")),
  circleInfo: line(() => require("lucide-react-native/icons/info")),
  warning: line(() => require("lucide-react-native/icons/circle-alert")),
  alertTriangle: line(() => require("lucide-react-native/icons/triangle-alert")),
  bell: line(() => require("lucide-react-native/icons/bell")),
  badge: picture(() => require("@/assets/icons/badge.svg"), 60),
  user: line(() => require("lucide-react-native/icons/user")),
  calendar: line(() => require("lucide-react-native/icons/calendar-days")),
  calendarTime: line(() => require("lucide-react-native/icons/calendar-clock")),
  clock: line(() => require("lucide-react-native/icons/clock")),
  calculator: line(() => require("lucide-react-native/icons/calculator")),
  money: line(() => require("lucide-react-native/icons/banknote")),
  bill: line(() => require("lucide-react-native/icons/receipt-text")),
  installments: line(() => require("lucide-react-native/icons/credit-card")),
  trending: line(() => require("lucide-react-native/icons/trending-up")),
  recommendation: line(() => require("lucide-react-native/icons/thumbs-up")),
  products: line(() => require("lucide-react-native/icons/layout-grid")),
  electro: line(() => require("lucide-react-native/icons/washing-machine")),

  // Ratings, favourites and stars
  calificacionBuena: picture(() =>
    require("fluentui-emoji/icons/flat/grinning-face-with-smiling-eyes.svg"),
  ),
  calificaionRegular: picture(() => require("fluentui-emoji/icons/flat/neutral-face.svg")),
  calificacionMala: picture(() => require("fluentui-emoji/icons/flat/frowning-face.svg")),
  heart: line(() => require("lucide-react-native/icons/heart")),
  heartOutline: line(() => require("lucide-react-native/icons/heart")),
  heartFilled: filled(() => require("lucide-react-native/icons/heart")),
  favoriteProduct: picture(() => require("@/assets/icons/favorite-product.svg"), 24),
  favoriteProductBold: picture(() => require("@/assets/icons/favorite-product-bold.svg"), 24),
  bgNoSelectedFavorite: picture(() => require("@/assets/icons/favorite-background.svg"), 120),
  bgSelectedFavoriteStars: picture(
    () => require("@/assets/icons/favorite-background-stars.svg"),
    120,
  ),
  star: line(() => require("lucide-react-native/icons/star"), colors.palette.grey600),
  singleStar: filled(() => require("lucide-react-native/icons/star")),
  star4points: filled(() => require("lucide-react-native/icons/sparkle")),
  yellowStar: filled(() => require("lucide-react-native/icons/star"), colors.palette.yellow100),
  orangeStarLeft: picture(() => require("@/assets/icons/orange-stars-left.svg")),
  orangeStarRight: picture(() => require("@/assets/icons/orange-stars-right.svg")),
  fire: line(() => require("lucide-react-native/icons/flame")),
  fireFilled: filled(() => require("lucide-react-native/icons/flame")),
  clap: picture(() => require("fluentui-emoji/icons/flat/clapping-hands-default.svg")),
  surprise: picture(() => require("fluentui-emoji/icons/flat/wrapped-gift.svg")),

  // Coupons, promotions, tickets and lists
  coupon: line(() => require("lucide-react-native/icons/ticket-percent")),
  coupon_big: line(() => require("lucide-react-native/icons/ticket-percent")),
  used_coupon: line(() => require("lucide-react-native/icons/ticket-check")),
  couponsForYou: picture(() => require("@/assets/icons/coupons.svg"), 64),
  couponsGeneric: picture(() => require("fluentui-emoji/icons/flat/label.svg")),
  couponsVisa: picture(() => require("@/assets/icons/card-visa.svg")),
  couponsAmex: picture(() => require("@/assets/icons/card-amex.svg")),
  couponsFreeDelivery: picture(() => require("fluentui-emoji/icons/flat/delivery-truck.svg")),
  couponsQuickDelivery: picture(() => require("fluentui-emoji/icons/flat/motor-scooter.svg")),
  couponsCandle: picture(() => require("fluentui-emoji/icons/flat/candle.svg")),
  discount: line(() => require("lucide-react-native/icons/tag")),
  promo: line(() => require("lucide-react-native/icons/tags")),
  promotions: line(() => require("lucide-react-native/icons/badge-percent")),
  promotions_big: line(() => require("lucide-react-native/icons/badge-percent")),
  ticket: line(() => require("lucide-react-native/icons/receipt-text")),
  ticket_big: line(() => require("lucide-react-native/icons/receipt-text")),
  ticket2: line(() => require("lucide-react-native/icons/receipt")),
  barcode: line(() => require("lucide-react-native/icons/barcode")),
  barcode_big: line(() => require("lucide-react-native/icons/scan-barcode")),
  pamphlets: line(() => require("lucide-react-native/icons/newspaper")),
  pamphlets_big: line(() => require("lucide-react-native/icons/newspaper")),
  shopList_big: picture(() => require("@/assets/icons/clipboard-list.svg"), 64),
  groupCard: line(() => require("lucide-react-native/icons/wallet-cards")),

  // Store formats, own brand and programmes
  vecinalLogo: picture(() => require("@/assets/icons/vecinal-logo.svg"), 24),
  plazonLogo: picture(() => require("@/assets/icons/plazon-logo.svg"), 24),
  magnoLogo: picture(() => require("@/assets/icons/magno-logo.svg"), 24),
  raudaLogo: picture(() => require("@/assets/icons/rauda-logo.svg"), 24),
  norvaleVecinal: picture(() => require("@/assets/icons/norvale-vecinal.svg")),
  norvalePlazon: picture(() => require("@/assets/icons/norvale-plazon.svg")),
  norvaleMagno,
  norvaleRauda: picture(() => require("@/assets/icons/norvale-rauda.svg")),
  nvlMagno: norvaleMagno,
  norvaleFrame: picture(() => require("@/assets/icons/norvale-frame.svg"), 24),
  norvale_team: line(() => require("lucide-react-native/icons/id-card-lanyard")),
  miNV: picture(() => require("@/assets/icons/mi-norvale.svg"), 40),
  creditCardNvl_big: picture(() => require("@/assets/icons/card-norvale-credit.svg"), 48),

  // Places and maps
  map: branch,
  branch,
  map_big: line(() => require("lucide-react-native/icons/map")),
  location: line(() => require("lucide-react-native/icons/map-pin")),
  locationBig: line(() => require("lucide-react-native/icons/map-pin")),
  targetLocation: line(() => require("lucide-react-native/icons/locate-fixed")),
  targetLocationBig: line(() => require("lucide-react-native/icons/locate-fixed")),
  pin: line(() => require("lucide-react-native/icons/map-pinned")),
  pinHome: picture(() => require("@/assets/icons/pin-home.svg"), 40),
  pinVecinal: picture(() => require("@/assets/icons/pin-vecinal.svg"), 40),
  pinPlazon: picture(() => require("@/assets/icons/pin-plazon.svg"), 40),
  pinRauda: picture(() => require("@/assets/icons/pin-rauda.svg"), 40),
  pinMagno: picture(() => require("@/assets/icons/pin-magno.svg"), 40),
  home_big: line(() => require("lucide-react-native/icons/house")),
  store: line(() => require("lucide-react-native/icons/store")),
  store_big: marketplaceStore,
  marketplaceStore,

  // Delivery and checkout
  driveDelivery: picture(() => require("fluentui-emoji/icons/flat/automobile.svg"), 40),
  pedestrianDelivery: picture(
    () => require("fluentui-emoji/icons/flat/person-walking-default.svg"),
    40,
  ),
  homeDelivery: picture(() => require("fluentui-emoji/icons/flat/delivery-truck.svg"), 40),
  fastDelivery: picture(() => require("fluentui-emoji/icons/flat/high-voltage.svg"), 40),
  geoDelivery: picture(() => require("@/assets/icons/address-pin.svg"), 40),
  deliveryMethodPickup: picture(() => require("@/assets/icons/pickup-store.svg"), 56),
  deliveryMethodDelivery: picture(
    () => require("fluentui-emoji/icons/flat/house-with-garden.svg"),
    56,
  ),
  deliveryMethodFastDelivery: picture(
    () => require("fluentui-emoji/icons/flat/motor-scooter.svg"),
    56,
  ),
  deliverySuccess: picture(() => require("@/assets/icons/delivery-success.svg"), 140),
  deliveryError: picture(() => require("@/assets/images/DeliveryError.svg"), 140),
  deliveryLoading: picture(() => require("@/assets/icons/delivery-loading.svg"), 140),
  trackingDeliveryCheckout: picture(
    () => require("fluentui-emoji/icons/flat/delivery-truck.svg"),
    56,
  ),
  couponCheckout: picture(() => require("@/assets/icons/coupon.svg"), 32),
  basketCheckout: picture(() => require("@/assets/icons/cart.svg"), 56),
  readyToBuy: picture(() => require("@/assets/icons/ready-to-buy.svg"), 140),
  incommingBox: line(() => require("lucide-react-native/icons/inbox")),

  // Stock and cart
  stock: line(() => require("lucide-react-native/icons/package")),
  stockAvailable: line(() => require("lucide-react-native/icons/package-check")),
  stockFire: filled(() => require("lucide-react-native/icons/flame")),
  BranchStockAvailable: line(() => require("lucide-react-native/icons/store")),
  BranchStockLastUnits: line(() => require("lucide-react-native/icons/package-minus")),
  noStock: picture(() => require("@/assets/icons/no-stock.svg"), 140),
  emptyCart: picture(() => require("@/assets/icons/empty-cart.svg"), 140),
  emptyBag: picture(() => require("@/assets/icons/empty-bag.svg"), 140),
  deleteModal: picture(() => require("@/assets/images/trashBg.svg"), 140),
  productReplace: picture(
    () => require("fluentui-emoji/icons/flat/counterclockwise-arrows-button.svg"),
    40,
  ),

  // Catalog categories
  "inf-ofertas": line(() => require("lucide-react-native/icons/badge-percent")),
  "inf-destacados": line(() => require("lucide-react-native/icons/sparkles")),
  "inf-electro": line(() => require("lucide-react-native/icons/tv")),
  "inf-almacen": line(() => require("lucide-react-native/icons/wheat")),
  "inf-bazar": line(() => require("lucide-react-native/icons/cooking-pot")),
  "inf-desayuno": line(() => require("lucide-react-native/icons/coffee")),
  "inf-bebidas": line(() => require("lucide-react-native/icons/wine")),
  "inf-lacteos": line(() => require("lucide-react-native/icons/milk")),
  "inf-carnes": line(() => require("lucide-react-native/icons/beef")),
  "inf-jugueteria": line(() => require("lucide-react-native/icons/toy-brick")),
  "inf-frutas": line(() => require("lucide-react-native/icons/apple")),
  "inf-panaderia": line(() => require("lucide-react-native/icons/croissant")),
  "inf-congelados": line(() => require("lucide-react-native/icons/snowflake")),
  "inf-limpieza": line(() => require("lucide-react-native/icons/spray-can")),
  "inf-indumentaria": line(() => require("lucide-react-native/icons/shirt")),
  "inf-perfumeria": line(() => require("lucide-react-native/icons/perfume-bottle")),
  "inf-bebe": line(() => require("lucide-react-native/icons/baby")),
  "inf-mascotas": line(() => require("lucide-react-native/icons/paw-print")),
  "inf-automotor": line(() => require("lucide-react-native/icons/car")),
  "inf-aire": line(() => require("lucide-react-native/icons/parasol")),

  // Other marks
  community: line(() => require("lucide-react-native/icons/users")),
  components: line(() => require("lucide-react-native/icons/blocks")),
  debug: line(() => require("lucide-react-native/icons/bug")),
  ladybug: picture(() => require("fluentui-emoji/icons/flat/lady-beetle.svg"), 64),
  github: line(() => require("lucide-react-native/icons/git-branch")),
  slack: line(() => require("lucide-react-native/icons/hash")),
  podcast: line(() => require("lucide-react-native/icons/podcast")),
} satisfies Record<string, IconImage>;

export type IconName = keyof typeof iconRegistry;

/** For names that come from a server. */
export function toIconName(name: string): IconName | undefined {
  return isIconName(name) ? name : undefined;
}

function isIconName(name: string): name is IconName {
  return Object.hasOwn(iconRegistry, name);
}
