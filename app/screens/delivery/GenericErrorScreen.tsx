import { GenericStateScreenLayout } from "@/screens/delivery/GenericStateScreenLayout";
import { getGeoMachineErrorData } from "@/screens/delivery/machine/selectors";
import { useGeolocationMachine } from "@/screens/delivery/useGeolocationMachine";

const BACK = { tx: "geolocation.back", sends: "BACK" } as const;
const RETRY = { tx: "errorVScreen.errorTryAgain", sends: "NEXT" } as const;

export function GenericErrorScreen() {
  const errorData = getGeoMachineErrorData(useGeolocationMachine().state.context);
  return (
    <GenericStateScreenLayout
      imageUri="deliveryError"
      title={errorData?.title}
      subTitle={errorData?.message}
      ctas={errorData?.isRefused ? [BACK] : [{ ...BACK, type: "outlined" }, RETRY]}
    />
  );
}
