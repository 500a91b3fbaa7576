import type { StateValue } from "xstate";
import type { DeliveryRoutes } from "@/navigation/params/delivery";

export type DeliveryScreen = keyof DeliveryRoutes;

type Step = DeliveryScreen | "leave";

const steps: Readonly<Record<string, Step | undefined>> = {
  deliveryOptions: "DeliveryOptions",

  "driveDelivery.lastMarketSelected": "LastMarketSelected",
  "driveDelivery.lastMarketLoader": "DeliveryLoader",
  "driveDelivery.addressSearch": "AddressSearch",
  "driveDelivery.deliveryLoader": "DeliveryLoader",
  "driveDelivery.fetchPickupPointError": "GenericErrorScreen",
  "driveDelivery.pickupPointSelection": "PickupPointSelection",
  "driveDelivery.goToHome": "leave",

  "homeDelivery.lastAddress": "LastAddress",
  "homeDelivery.addressSearch": "AddressSearch",
  "homeDelivery.addressDetails": "AddressDetails",
  "homeDelivery.setupScheduledDelivery": "DeliveryLoader",
  "homeDelivery.errorSetupDelivery": "GenericErrorScreen",
  "homeDelivery.goToHome": "leave",

  "fastDelivery.deliveryMethods": "DeliveryMethods",
  "fastDelivery.driveAddressSearch": "AddressSearch",
  "fastDelivery.driveDeliveryLoader": "DeliveryLoader",
  "fastDelivery.pickupPointSelection": "PickupPointSelection",
  "fastDelivery.driveError": "FastDeliveryNoResults",
  "fastDelivery.lastAddress": "LastAddress",
  "fastDelivery.homeAddressSearch": "AddressSearch",
  "fastDelivery.addressDetails": "AddressDetails",
  "fastDelivery.setupQuickDelivery": "DeliveryLoader",
  "fastDelivery.setupQuickDeliveryFromLastAddress": "DeliveryLoader",
  "fastDelivery.notAvailableError": "FastDeliveryNotAvailable",
  "fastDelivery.temporarilyNotAvailableError": "FastDeliveryTemporaryDisabled",
  "fastDelivery.homeSuccess": "FastDeliverySuccess",
  "fastDelivery.goToHome": "leave",

  "userLocationDelivery.lastAddress": "LastAddress",
  "userLocationDelivery.addressSearch": "AddressSearch",
  "userLocationDelivery.addressDetails": "AddressDetails",
  "userLocationDelivery.loading": "DeliveryLoader",
  "userLocationDelivery.availableOptions": "AvailableDeliveryOptions",
  "userLocationDelivery.goToHome": "leave",
};

/** "deliveryOptions", or a flow and its state: "homeDelivery.lastAddress". */
export function stateKey(value: StateValue): string {
  return typeof value === "string" ? value : Object.entries(value).flat().join(".");
}

/** The screen of a state. A state without one leaves the last screen where it is. */
export function stepOf(value: StateValue): Step | undefined {
  return steps[stateKey(value)];
}
