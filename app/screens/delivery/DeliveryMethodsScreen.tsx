import { useState } from "react";
import { ScrollView } from "react-native";
import { OptionCard } from "@/components/delivery/OptionCard";
import { deliveryStyles } from "@/screens/delivery/deliveryStyles";
import { getGeoMachineHasLastAddressData } from "@/screens/delivery/machine/selectors";
import type { FastDeliveryOption } from "@/screens/delivery/machine/types";
import { StepButton } from "@/screens/delivery/StepButton";
import { StepLayout } from "@/screens/delivery/StepLayout";
import { useGeolocationMachine } from "@/screens/delivery/useGeolocationMachine";
import { useAppSelector } from "@/store/hooks";
import { translate } from "@/texts/translate";

const METHODS = [
  { id: "homeDelivery", name: "delivery", texts: "home-delivery", icon: "deliveryMethodDelivery" },
  { id: "driveDelivery", name: "pickup", texts: "pickup", icon: "deliveryMethodPickup" },
] as const;

/** Part of quick delivery: the customer chooses between home delivery and pickup. */
export function DeliveryMethodsScreen() {
  const { state, send, goBack } = useGeolocationMachine();
  const regionalizer = useAppSelector((state) => state.ecommerceHome.ecommerceHome?.regionalizer);
  const [chosen, choose] = useState<FastDeliveryOption | null>(null);
  const quick = regionalizer?.quickCommerce;

  function confirm() {
    const home = getGeoMachineHasLastAddressData(state.context)
      ? "GO_LAST_ADDRESS"
      : "GO_FAST_DELIVERY_HOME_ADDRESS_SEARCH";
    send(
      { type: "SET_FAST_DELIVERY_OPTION_SELECTED", fastDeliveryOptionSelected: chosen },
      { type: chosen === "homeDelivery" ? home : "GO_FAST_DELIVERY_DRIVE_ADDRESS_SEARCH" },
    );
  }

  return (
    <StepLayout
      title="geolocation.deliveryMethods.title"
      description="geolocation.deliveryMethods.description"
      onBack={goBack}
      cta={
        <StepButton tx="geolocation.deliveryMethods.button" disabled={!chosen} onPress={confirm} />
      }
    >
      <ScrollView role="radiogroup" contentContainerStyle={deliveryStyles.cards}>
        {METHODS.map(({ id, name, texts, icon }) => {
          const own = quick && regionalizer[name];
          const card = `geolocation.deliveryMethods.cards.${texts}` as const;
          return (
            <OptionCard
              key={id}
              badgeText={
                quick?.showMaxItemsQuickCommerce
                  ? translate(`${card}.showMaxItemsQuickCommerce`)
                  : undefined
              }
              description={own?.description || translate(`${card}.description`)}
              iconUri={icon}
              onPress={() => choose(id)}
              selected={id === chosen}
              title={own?.title || translate(`${card}.title`)}
            />
          );
        })}
      </ScrollView>
    </StepLayout>
  );
}
