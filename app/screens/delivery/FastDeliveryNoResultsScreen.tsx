import { GenericStateScreenLayout } from "@/screens/delivery/GenericStateScreenLayout";

export function FastDeliveryNoResultsScreen() {
  return (
    <GenericStateScreenLayout
      imageUri="deliveryError"
      title="fastDelivery.NoResultsScreen.title"
      subTitle="fastDelivery.NoResultsScreen.description"
      ctas={[
        { tx: "fastDelivery.NoResultsScreen.scheduled", sends: "NEXT", type: "outlined" },
        { tx: "fastDelivery.NoResultsScreen.retry", sends: "BACK" },
      ]}
    />
  );
}
