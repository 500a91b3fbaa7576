import type { CustomVModalValues } from "@/components/kit/customVModalValues";
import { translate } from "@/texts/translate";

export const customVModalPresets = {
  deleteAddress: {
    image: require("@/assets/images/DeleteModal.svg"),
    titleText: translate("geolocation.addressDetails.modal.title"),
    descriptionText: translate("geolocation.addressDetails.modal.description"),
    mainButtonText: translate("geolocation.addressDetails.modal.delete"),
    mainButtonType: "primary",
    secondaryButtonText: translate("geolocation.addressDetails.modal.cancel"),
    secondaryButtonType: "textOnly",
  },
  deliveryIncompatibility: {
    image: require("@/assets/images/DeliveryError.svg"),
    titleText: translate("checkout.cart.deliveryIncompatibilityModal.title"),
    descriptionText: translate("checkout.cart.deliveryIncompatibilityModal.description"),
    mainButtonText: translate("checkout.cart.deliveryIncompatibilityModal.button"),
    mainButtonType: "primary",
    secondaryButtonText: translate("checkout.cart.deliveryIncompatibilityModal.cancel"),
    secondaryButtonType: "textOnly",
  },
} satisfies Record<string, CustomVModalValues>;

export type CustomVModalPreset = keyof typeof customVModalPresets;
