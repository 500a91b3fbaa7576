import { CHAT } from "@/config/constants/chat";
import { FEATURE_FLAGS, MENU_FEATURES, SECTION_OPTIONS } from "@/config/constants/featureFlags";
import { ASYNC_STORAGE } from "@/config/constants/storageKeys";
import { FB_DYNAMIC_LINKS, WEB_LINKS } from "@/config/constants/webLinks";
import { settings } from "@/config/settings";

export const Constants = {
  /** The version of the JavaScript. `device.appVersion` is that of the installed app. */
  APP_VERSION: "1.0.28",

  ASYNC_STORAGE,
  ...WEB_LINKS,
  FB_DYNAMIC_LINKS,
  ...CHAT,
  EMAIL_CONSULTAS: settings.contactEmail,
  ASSIST_PHONE_NUMBER: settings.assistPhoneNumber,

  FEATURE_FLAGS,
  MENU_FEATURES,
  SECTION_OPTIONS,

  APP_STATES: {
    BACKGROUND: "Background",
    BACKGROUND_NEXT_STATE: "background",
    ACTIVE_NEXT_STATE: "active",
    QUIT_STATE: "Quit state",
  },

  BRANCH_OPTIONS: {
    PHYSICAL_STORE: "Tienda Física",
    ECOMMERCE: "Ecommerce",
    COUPON_SURPRISE: "Sorpresa (Tienda Física)",
  },
  BRANCH_TYPES: ["Granplaza", "Vecinal", "Magno", "Rauda"],
  BRANCH_ID_SHOPLIST: 1,
  ADMIN: "admin",
  PDF_FAQS_PATH: "FAQs/FAQs.pdf",

  VOUCHER_SOURCES: { RECOMENDADOR: "recomendador", REFERIDO: "referido" },
  RECOMMENDATION_DISCOUNT_AMOUNT: "$1.000",

  CAMERA_SACANNER: {
    MESSAGE_READ_CODE: "Necesitamos acceder a la cámara para escanear los productos.",
  },
  GEOLOCATION: {
    MESSAGE_CHATBOT: "Necesitamos acceder a tu ubicación para buscarte la sucursal más cercana.",
    ERROR_UNAUTHORIZED: "UNAUTHORIZED",
  },

  PROFILE_FIELD_PRIORITIES: [
    { key: "dni", priority: 1 },
    { key: "nombre", priority: 2 },
    { key: "apellido", priority: 3 },
    { key: "email", priority: 4 },
    { key: "ecomm_email", priority: 5 },
    { key: "telefono", priority: 6 },
    { key: "direccion", priority: 7 },
    { key: "password", priority: 8 },
  ],

  MONTHS: [
    "Enero",
    "Febrero",
    "Marzo",
    "Abril",
    "Mayo",
    "Junio",
    "Julio",
    "Agosto",
    "Septiembre",
    "Octubre",
    "Noviembre",
    "Diciembre",
  ],
} as const;
