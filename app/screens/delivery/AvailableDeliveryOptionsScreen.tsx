import { useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { AddressInfoCard } from "@/components/delivery/AddressInfoCard";
import { OptionCard } from "@/components/delivery/OptionCard";
import { TabSelector } from "@/components/kit/TabSelector";
import { deliveryStyles } from "@/screens/delivery/deliveryStyles";
import { StepButton } from "@/screens/delivery/StepButton";
import { StepLayout } from "@/screens/delivery/StepLayout";
import { useGeolocationMachine } from "@/screens/delivery/useGeolocationMachine";
import { translate } from "@/texts/translate";
import { spacing } from "@/theme/spacing";

const TEXTS = "geolocation.availableDeliveryOptions";

const TABS = [
  { key: "supermercado", icon: "marketplaceStore" },
  { key: "hogar-electro", icon: "electro", disabled: true },
] as const;

const deliveryMethodsSuper = [
  { id: "pickup", texts: "pickup", icon: "deliveryMethodPickup" },
  { id: "delivery", texts: "home-delivery", icon: "deliveryMethodDelivery" },
] as const;

/** The result of the address trial: which services bring groceries to the place. */
export function AvailableDeliveryOptionsScreen() {
  const { context, send, goBack, goNext } = useGeolocationMachine();
  const [chosen, choose] = useState<string>();
  const services = context.availableDeliveryOptions?.availableServices.FOOD[0];
  const tabs = TABS.map((tab) => ({
    ...tab,
    title: translate(`${TEXTS}.tabs.${tab.key}.title`),
    tooltipText: translate(`${TEXTS}.tabs.${tab.key}.genericTooltip`),
  }));

  return (
    <StepLayout
      title={`${TEXTS}.title`}
      onBack={() => send({ type: context.hasLastAddressData ? "GO_LAST_ADDRESS" : "BACK" })}
      cta={<StepButton tx={`${TEXTS}.button`} disabled={!chosen} onPress={goNext} />}
    >
      <View style={styles.place}>
        <AddressInfoCard
          address={context.selectedAddress?.address.name}
          addressDetails={context.selectedAddress?.address.description}
          onEditPress={goBack}
        />
      </View>
      <TabSelector tabs={tabs}>
        <ScrollView role="radiogroup" contentContainerStyle={[deliveryStyles.cards, styles.cards]}>
          {deliveryMethodsSuper.map(({ id, texts, icon }) => (
            <OptionCard
              key={id}
              description={translate(`geolocation.deliveryMethods.cards.${texts}.description`)}
              disabled={services && !services[id]}
              iconUri={icon}
              onPress={() => choose(id)}
              selected={id === chosen}
              title={translate(`${TEXTS}.cards.${texts}.title`)}
            />
          ))}
          <OptionCard
            badgeText={translate(`${TEXTS}.cards.fast-delivery.badge`)}
            description={translate(`${TEXTS}.cards.fast-delivery.description`)}
            disabled
            iconUri="deliveryMethodFastDelivery"
            onPress={() => choose("quickDelivery")}
            title={translate(`${TEXTS}.cards.fast-delivery.title`)}
            tooltipText={translate(`${TEXTS}.cards.fast-delivery.tooltipText`)}
            tooltipTitle={translate(`${TEXTS}.cards.fast-delivery.tooltipTitle`)}
          />
        </ScrollView>
      </TabSelector>
    </StepLayout>
  );
}

const styles = StyleSheet.create({
  place: { marginVertical: spacing.small },
  // Room for the last card's tooltip.
  cards: { paddingBottom: spacing.giantXxL },
});
