import type { ImageProps } from "expo-image";
import type { CustomButtonType } from "@/components/kit/CustomButton";
import { translate } from "@/texts/translate";

export type CustomVModalValues = {
  image?: ImageProps["source"];
  titleText?: string;
  descriptionText?: string;
  mainButtonText?: string;
  mainButtonType?: CustomButtonType;
  secondaryButtonText?: string | null;
  secondaryButtonType?: CustomButtonType;
};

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
