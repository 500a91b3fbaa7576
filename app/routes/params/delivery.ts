export type DeliveryRoutes = {
  DeliveryOptions: { returnToCart?: boolean } | undefined;
  AddressDetails: undefined;
  AddressSearch: undefined;
  DeliveryLoader: undefined;
  PickupPointSelection: undefined;
  DeliveryMethods: undefined;
  FastDeliveryNoResults: undefined;
  FastDeliveryNotAvailable: undefined;
  FastDeliverySuccess: undefined;
  LastMarketSelected: undefined;
  LastAddress: undefined;
  AvailableDeliveryOptions: undefined;
  FastDeliveryTemporaryDisabled: undefined;
  GenericErrorScreen: undefined;
};
