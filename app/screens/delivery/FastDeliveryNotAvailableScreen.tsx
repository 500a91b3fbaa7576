import { GenericStateScreenLayout } from "@/screens/delivery/GenericStateScreenLayout";

export function FastDeliveryNotAvailableScreen() {
  return (
    <GenericStateScreenLayout
      imageUri="deliveryError"
      title="fastDelivery.NotAvailable.title"
      subTitle="fastDelivery.NotAvailable.description"
      ctas={[
        { tx: "fastDelivery.NotAvailable.scheduled", sends: "NEXT", type: "outlined" },
        { tx: "fastDelivery.NotAvailable.retry", sends: "BACK" },
      ]}
    />
  );
}
