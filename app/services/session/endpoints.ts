export const ECOMMERCE_GET_EMAILS = "/app/ecommerce/email";
export const ECOMMERCE_CHECK_EMAIL = "/app/ecommerce/email/check";
export const ECOMMERCE_SEND_EMAIL = "/app/ecommerce/email/send";
/** The link in the mail opens this address; the app itself never calls it. */
export const ECOMMERCE_VALIDATE_EMAIL = "/app/ecommerce/email/validate";

export const ECOMMERCE_CUSTOMER_LOGIN = "/v1/customer/customers/login";
export const ECOMMERCE_LOGIN = "/v1/customer/profiles";
