import { GenericStateScreenLayout } from "@/screens/delivery/GenericStateScreenLayout";

export function FastDeliverySuccesScreen() {
  return (
    <GenericStateScreenLayout
      imageUri="deliverySuccess"
      title="fastDelivery.Success.title"
      subTitle="fastDelivery.Success.description"
      ctas={[{ tx: "fastDelivery.Success.button", sends: "NEXT" }]}
    />
  );
}
