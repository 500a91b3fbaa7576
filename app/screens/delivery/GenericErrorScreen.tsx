import { GenericStateScreenLayout } from "@/screens/delivery/GenericStateScreenLayout";
import { getGeoMachineErrorData } from "@/screens/delivery/machine/selectors";
import { useGeolocationMachine } from "@/screens/delivery/useGeolocationMachine";

export function GenericErrorScreen() {
  const errorData = getGeoMachineErrorData(useGeolocationMachine().state.context);
  return (
    <GenericStateScreenLayout
      imageUri="deliveryError"
      title={errorData?.title}
      subTitle={errorData?.message}
      ctas={[{ tx: "geolocation.back", sends: "BACK" }]}
    />
  );
}
