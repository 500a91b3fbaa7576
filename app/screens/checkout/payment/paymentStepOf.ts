import { settings } from "@/config/settings";
import { isGatewayCallbackFailureUrl } from "@/utils/paymentLinks";

const APP_SCHEMES = /^(mercadopago|meli|intent):\/\//;

export function paymentStepOf(address: string, providerHost = settings.paymentProviderHost) {
  if (isGatewayCallbackFailureUrl(address)) return "failure";
  if (providerHost && address.includes(`${providerHost}/checkout`)) return "providerPage";
  return APP_SCHEMES.test(address) ? "providerApp" : "page";
}
