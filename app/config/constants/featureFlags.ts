/** The names that the back end gives its flags. */
export const FEATURE_FLAGS = {
  BANNERS_FF: "Banners",
  FAVORITE_FF: "Favoritos",
  SAVINGS_FF: "Ahorros",
  COUPONS_FF: "Cupones",
  CALCULATOR_FF: "Calculadora",
  EMPLOYEE_NVL_DISCOUNT_FF: "DescuentoEmpleadoNVL",
  ECOMMERCE_FF: "Ecommerce",
  REGISTER_MODAL_FF: "RegistroChatbot",
  PERSONAL_SHOPPER_FF: "PersonalShopper",
  MIDDLEWARE_V1_FF: "MiddlewareV1",
} as const;

/**
 * The ids of the menu's rows. Each row but the logout shows only with the flag of the same name.
 */
export const MENU_FEATURES = {
  MY_COUPONS: "myCoupons",
  SCANNER: "scanner",
  PROMOTIONS: "promotions",
  PAMPHLETS: "pamphlets",
  BRANCHES: "branches",
  ECOMMERCE: "eCommerce",
  MY_TICKETS: "myTickets",
  MY_PROFILE: "myProfile",
  FEEDBACK: "feedback",
  FAQ: "faq",
  LOG_OUT: "logOut",
  EMPLOYEE_BENEFITS: "employeeBenefits",
} as const;

export const SECTION_OPTIONS = { HOME: "Home", MENU: "Menu" } as const;
