import { GenericStateScreenLayout } from "@/screens/delivery/GenericStateScreenLayout";
import { useGeolocationMachine } from "@/screens/delivery/useGeolocationMachine";

export function GenericErrorScreen() {
  const { errorData } = useGeolocationMachine().context;
  return (
    <GenericStateScreenLayout
      imageUri="deliveryError"
      title={errorData?.title}
      subTitle={errorData?.message}
      ctas={[{ tx: "geolocation.back", sends: "BACK" }]}
    />
  );
}
