import type { Progress } from "@/screens/delivery/machine/types";

export const getGeoMachineSelectedAddress = (context: Progress) => context.selectedAddress;
export const getGeoMachineSelectedMarket = (context: Progress) => context.selectedMarket;
export const getGeoMachineIsEditingAddress = (context: Progress) => context.isEditingAddress;
export const getGeoMachineDeliveryOptionSelected = (context: Progress) =>
  context.deliveryOptionSelected;
export const getGeoMachineHasLastMarketData = (context: Progress) => context.hasLastMarketData;
export const getGeoMachineHasLastAddressData = (context: Progress) => context.hasLastAddressData;
export const getGeoMachineFastDeliveryOptionSelected = (context: Progress) =>
  context.fastDeliveryOptionSelected;
export const getGeoMachineAvailableDeliveryOptions = (context: Progress) =>
  context.availableDeliveryOptions;
export const getGeoMachineLastAddressData = (context: Progress) => context.lastAddressesData;
export const getGeoMachineErrorData = (context: Progress) => context.errorData;
export const getGeoMachineLastMarketData = (context: Progress) => context.lastmarketData;
export const getGeoMachineMarketsData = (context: Progress) => context.pickupPoints;

export const getGeoMachineFoodDeliveryOptions = (context: Progress) =>
  context.availableDeliveryOptions?.availableServices.FOOD[0] ?? null;

export const getGeoMachineElectroDeliveryOptions = (context: Progress) =>
  context.availableDeliveryOptions?.availableServices.ELECTRO[0] ?? null;
