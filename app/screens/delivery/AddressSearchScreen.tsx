import { ScrollView, StyleSheet } from "react-native";
import { Text } from "@/components/base/Text";
import { PlacesField } from "@/components/delivery/PlacesField";
import { deliveryStyles } from "@/screens/delivery/deliveryStyles";
import {
  getGeoMachineDeliveryOptionSelected,
  getGeoMachineHasLastAddressData,
  getGeoMachineHasLastMarketData,
} from "@/screens/delivery/machine/selectors";
import type { Progress } from "@/screens/delivery/machine/types";
import { StepLayout } from "@/screens/delivery/StepLayout";
import { useGeolocationMachine } from "@/screens/delivery/useGeolocationMachine";
import { DeliveryOption } from "@/services/delivery/types";
import { translate } from "@/texts/translate";
import { colors } from "@/theme/colors";
import { typography } from "@/theme/typography";

export function AddressSearchScreen() {
  const { state, send } = useGeolocationMachine();
  return (
    <StepLayout
      title="geolocation.address-search.title"
      onBack={() => send({ type: wayBack(state.context) })}
    >
      <ScrollView contentContainerStyle={deliveryStyles.cards} keyboardShouldPersistTaps="handled">
        <PlacesField
          placeholder={translate("geolocation.address-search.placeholder")}
          onSelect={(selectedAddress) =>
            send({ type: "SET_SELECTED_ADDRESS", selectedAddress }, { type: "NEXT" })
          }
        />
        <Text tx="geolocation.address-search.poweredBy" style={styles.credit} />
      </ScrollView>
    </StepLayout>
  );
}

function wayBack(context: Progress) {
  const option = getGeoMachineDeliveryOptionSelected(context);
  if (option === DeliveryOption.DriveDelivery && getGeoMachineHasLastMarketData(context))
    return "GO_LAST_MARKET_SELECTED";
  if (option === DeliveryOption.UserLocationDelivery && getGeoMachineHasLastAddressData(context))
    return "GO_LAST_ADDRESS";
  return "BACK";
}

const styles = StyleSheet.create({
  credit: { ...typography.styles.bodyXs("", colors.palette.grey700), textAlign: "center" },
});
