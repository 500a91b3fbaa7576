import type { CartItem, OrderForm } from "@/services/cart/types";
import { shippingAddress } from "@/services/cartSync/addresses";
import { checkoutApp, regionApp } from "@/services/cartSync/customApps";

function itemOf(item: CartItem) {
  return {
    uniqueId: item.id,
    id: item.id,
    productId: item.productId,
    ean: item.ean || "",
    name: item.name,
    skuName: item.name,
    quantity: Number(item.quantity),
    price: item.price,
    listPrice: item.listPrice,
    sellingPrice: item.sellingPrice,
    imageUrl: item.imageUrl,
    detailUrl: item.detailUrl || "",
    availability: item.availability || "available",
    measurementUnit: item.measurementUnit,
    unitMultiplier: item.unitMultiplier,
    seller: item.sellers[0] || "1",
  };
}

function profileOf({ clientProfile: profile }: OrderForm) {
  return {
    email: profile?.email || "",
    firstName: profile?.firstName || "",
    lastName: profile?.lastName || "",
    document: profile?.document || "",
    documentType: profile?.documentType || "DNI",
    phone: profile?.phone || null,
    isCorporate: profile?.isCorporate || false,
    corporateName: null,
    corporateDocument: null,
    tradeName: null,
    stateInscription: null,
    isValid: false,
  };
}

export function transformOrderFormForWebSocket(cart: OrderForm) {
  const address = cart.shippingAddresses?.[0] ?? cart.regionCustomData?.shippingAddress ?? {};
  return {
    id: cart.id,
    allowManualPrice: false,
    canEditData: true,
    loggedIn: true,
    userProfileId: cart.clientProfile?.userProfileId || "",
    userType: "STORE_USER",
    value: cart.value,
    items: cart.items.map(itemOf),
    totalizers: [],
    clientPreferencesData: { locale: "es-AR", optInNewsletter: null },
    clientProfileData: profileOf(cart),
    customData: { customApps: [regionApp(cart, address), checkoutApp(cart)] },
    marketingData: {
      coupon: cart.marketingData?.coupon || "",
      utmCampaign: "",
      utmMedium: "",
      utmSource: "",
      utmiCampaign: "",
      utmiPage: "",
      utmiPart: "",
    },
    messages: { couponMessages: [], generalMessages: [] },
    paymentData: {
      payments: [],
      paymentSystems: [],
      installmentOptions: [],
      availableAccounts: [],
      isValid: false,
    },
    shipping: {
      availableAddresses: (cart.shippingData?.availableAddresses ?? []).map(shippingAddress),
      selectedAddress: shippingAddress(address),
      deliveryOptions: [],
      pickupOptions: [],
      countries: [],
      isValid: false,
    },
  };
}
