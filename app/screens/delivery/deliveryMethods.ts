import type { IconName } from "@/components/base/Icon";
import type { DeliveryServices } from "@/services/delivery/types";
import type { TextKey } from "@/texts/translate";

export type DeliveryMethod = {
  id: keyof DeliveryServices;
  title: TextKey;
  description: TextKey;
  icon: IconName;
  badge?: TextKey;
  disabled: boolean;
  tooltipTitle?: TextKey;
  tooltipText?: TextKey;
};

export const deliveryMethodsSuper: DeliveryMethod[] = [
  {
    id: "pickup",
    title: "geolocation.availableDeliveryOptions.cards.pickup.title",
    description: "geolocation.deliveryMethods.cards.pickup.description",
    icon: "deliveryMethodPickup",
    disabled: false,
  },
  {
    id: "delivery",
    title: "geolocation.availableDeliveryOptions.cards.home-delivery.title",
    description: "geolocation.deliveryMethods.cards.home-delivery.description",
    icon: "deliveryMethodDelivery",
    disabled: false,
  },
  {
    id: "quickDelivery",
    title: "geolocation.availableDeliveryOptions.cards.fast-delivery.title",
    description: "geolocation.availableDeliveryOptions.cards.fast-delivery.description",
    icon: "deliveryMethodFastDelivery",
    badge: "geolocation.availableDeliveryOptions.cards.fast-delivery.badge",
    disabled: true,
    tooltipTitle: "geolocation.availableDeliveryOptions.cards.fast-delivery.tooltipTitle",
    tooltipText: "geolocation.availableDeliveryOptions.cards.fast-delivery.tooltipText",
  },
];

export const deliveryMethodsHogar: DeliveryMethod[] = [
  {
    id: "pickup",
    title: "geolocation.deliveryMethods.cards.pickup.title",
    description: "geolocation.deliveryMethods.cards.pickup.description",
    icon: "deliveryMethodPickup",
    disabled: false,
  },
  {
    id: "delivery",
    title: "geolocation.deliveryMethods.cards.home-delivery.title",
    description: "geolocation.deliveryMethods.cards.home-delivery.description",
    icon: "deliveryMethodDelivery",
    badge: "geolocation.availableDeliveryOptions.cards.fast-delivery.badge",
    disabled: false,
  },
];
