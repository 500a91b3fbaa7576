import type { CartAddress, OrderForm } from "@/services/cart/types";
import { addedAddress, selectedAddress } from "@/services/cartSync/addresses";

const SALES_CHANNEL_CODES = new Map([
  ["SCHEDULED", "1"],
  ["IMMEDIATE", "3"],
]);

/** The fields of a custom app are all texts, so a missing value becomes the text "null". */
const nullText = (value: unknown) => String(value ?? null);

const flagText = (value: unknown) => String(Boolean(value));

export function regionApp(cart: OrderForm, address: CartAddress) {
  const region = cart.regionCustomData ?? {};
  const channel = region.salesChannel || cart.salesChannel || "SCHEDULED";
  const fields = {
    addedAddresses: JSON.stringify((region.addedAddresses ?? []).map(addedAddress)),
    deletedAddresses: JSON.stringify(region.deletedAddresses ?? []),
    pickupFriendlyName: nullText(region.pickupFriendlyName),
    regionId: nullText(region.regionId),
    regionLocatorStatus: region.regionLocatorStatus || "finished",
    regionLocatorValidation: "null",
    salesChannel: SALES_CHANNEL_CODES.get(channel) ?? channel,
    selectedAddress: JSON.stringify(selectedAddress(address)),
    selectedDeliveryChannel: region.selectedDeliveryChannel || "delivery",
  };
  return { id: "region-data", major: 1, fields };
}

export function checkoutApp(cart: OrderForm) {
  const data = cart.checkoutCustomData ?? {};
  const fields = {
    autorizadoApellido: nullText(data.authorizedLastName),
    autorizadoNombre: nullText(data.authorizedName),
    autorizadoNumeroDocumento: nullText(data.authorizedDocNumber),
    autorizadoTelefono: nullText(data.authorizedPhone),
    autorizadoTipoDocumento: nullText(data.authorizedDocType),
    clienteFidelizado: flagText(data.loyaltyClient),
    clienteLlamarPorFaltante: "null",
    clienteLoyaltyAffinityCardNbr: nullText(data.loyaltyAffinityCardNumberId),
    clienteNumeroLegajo: nullText(data.clientProfileNumber),
    cliente_grupos: nullText(data.customerGroups),
    codigoVendedor: nullText(data.sellerCode),
    dtmCookieId: nullText(data.dtmCookieId),
    employeeToken: nullText(data.employeeToken),
    envioBarrioPrivado: nullText(data.shippingCommunityData),
    envioEntreCalles: nullText(data.shippingBetweenStreets),
    envioNumeroDocumento: nullText(data.shippingDocNumber),
    envioObservaciones: nullText(data.shippingNotes),
    envioPartido: nullText(data.shippingDistrict),
    envioPiso: nullText(data.shippingFloor),
    envioTelefono: nullText(data.shippingPhone),
    envioTipoDocumento: nullText(data.shippingDocType),
    gatedCommunityAddressId: nullText(data.gatedCommunityAddressId),
    gatedCommunityName: nullText(data.gatedCommunityName),
    gatedCommunityNumber: nullText(data.gatedCommunityNumber),
    gatedCommunityStreet: nullText(data.gatedCommunityStreet),
    isGatedCommunityData: flagText(data.isGatedCommunityData),
    itemsConEnvase: "null",
    medioPago2Cft: nullText(data.cftPaymentMethodTwo),
    medioPago2Tea: nullText(data.teaPaymentMethodTwo),
    medioPagoCft: nullText(data.cftPaymentMethod),
    medioPagoTea: nullText(data.teaPaymentMethod),
    productPreferences: nullText(data.replacementPreference),
    returnablesPrice: nullText(data.returnablesPrice),
    returnablesSubtotalPrice: nullText(data.returnablesSubtotalPrice),
    sessionId: nullText(data.sessionId),
  };
  return { id: "norvale-checkout-fields", major: 1, fields };
}
