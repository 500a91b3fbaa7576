import { GenericStateScreenLayout } from "@/screens/delivery/GenericStateScreenLayout";

export function FastDeliveryTemporaryDisabledScreen() {
  return (
    <GenericStateScreenLayout
      imageUri="deliveryError"
      title="fastDelivery.TemporaryDisabled.title"
      subTitle="fastDelivery.TemporaryDisabled.description"
      ctas={[{ tx: "fastDelivery.TemporaryDisabled.scheduled", sends: "NEXT" }]}
    />
  );
}
