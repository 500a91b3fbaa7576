import { useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { Icon } from "@/components/base/Icon";
import { AddressInfoCard } from "@/components/delivery/AddressInfoCard";
import { OptionCard } from "@/components/delivery/OptionCard";
import { CustomVStyledText } from "@/components/kit/CustomVStyledText";
import { TabSelector } from "@/components/kit/TabSelector";
import {
  type DeliveryMethod,
  deliveryMethodsHogar,
  deliveryMethodsSuper,
} from "@/screens/delivery/deliveryMethods";
import { deliveryStyles } from "@/screens/delivery/deliveryStyles";
import {
  getGeoMachineElectroDeliveryOptions,
  getGeoMachineFoodDeliveryOptions,
  getGeoMachineHasLastAddressData,
  getGeoMachineSelectedAddress,
} from "@/screens/delivery/machine/selectors";
import { StepButton } from "@/screens/delivery/StepButton";
import { StepLayout } from "@/screens/delivery/StepLayout";
import { useGeolocationMachine } from "@/screens/delivery/useGeolocationMachine";
import { type TextKey, translate } from "@/texts/translate";
import { colors } from "@/theme/colors";
import { width } from "@/theme/scale";
import { spacing } from "@/theme/spacing";
import { typography } from "@/theme/typography";

const TEXTS = "geolocation.availableDeliveryOptions";

const TABS = [
  {
    key: "supermercado",
    icon: "marketplaceStore",
    disabled: false,
    methods: deliveryMethodsSuper,
    servicesOf: getGeoMachineFoodDeliveryOptions,
    empty: { icon: "emptyBag", text: `${TEXTS}.tabs.notAvailable.market` },
  },
  {
    key: "hogar-electro",
    icon: "electro",
    disabled: true,
    methods: deliveryMethodsHogar,
    servicesOf: getGeoMachineElectroDeliveryOptions,
    empty: { icon: "emptyCart", text: `${TEXTS}.tabs.notAvailable.electro` },
  },
] as const;

export function AvailableDeliveryOptionsScreen() {
  const { state, send, goBack, goNext } = useGeolocationMachine();
  const [tab, setTab] = useState(0);
  const [chosen, choose] = useState<Record<number, DeliveryMethod["id"]>>({});
  const { methods, servicesOf, empty } = TABS[tab] ?? TABS[0];
  const services = servicesOf(state.context);
  const place = getGeoMachineSelectedAddress(state.context)?.address;
  const back = getGeoMachineHasLastAddressData(state.context) ? "GO_LAST_ADDRESS" : "BACK";

  return (
    <StepLayout
      title={`${TEXTS}.title`}
      onBack={() => send({ type: back })}
      cta={<StepButton tx={`${TEXTS}.button`} disabled={!chosen[tab]} onPress={goNext} />}
    >
      <View style={styles.place}>
        <AddressInfoCard
          address={place?.name}
          addressDetails={place?.description}
          onEditPress={goBack}
        />
      </View>
      <TabSelector
        tabs={TABS.map(({ key, icon, disabled }) => ({
          key,
          // On the narrowest phones an icon would leave the tab's name too little room.
          icon: width < 360 ? undefined : icon,
          disabled,
          title: translate(`${TEXTS}.tabs.${key}.title`),
          tooltipText: translate(`${TEXTS}.tabs.${key}.genericTooltip`),
        }))}
        onTabChange={setTab}
      >
        <ScrollView role="radiogroup" contentContainerStyle={[deliveryStyles.cards, styles.cards]}>
          {methods.length === 0 && <NoMethods {...empty} />}
          {methods.map(({ id, title, description, icon, badge, disabled, ...tooltip }) => (
            <OptionCard
              key={id}
              badgeText={textOf(badge)}
              description={translate(description)}
              disabled={disabled || services?.[id] === false}
              iconUri={icon}
              onPress={() => choose({ ...chosen, [tab]: id })}
              selected={id === chosen[tab]}
              title={translate(title)}
              tooltipText={textOf(tooltip.tooltipText)}
              tooltipTitle={textOf(tooltip.tooltipTitle)}
            />
          ))}
        </ScrollView>
      </TabSelector>
    </StepLayout>
  );
}

const textOf = (key: TextKey | undefined) => key && translate(key);

function NoMethods({ icon, text }: (typeof TABS)[number]["empty"]) {
  return (
    <View style={styles.empty}>
      <Icon icon={icon} />
      <CustomVStyledText
        text={translate(text)}
        style={styles.emptyText}
        customStyle={typography.styles.BodyMBold("", colors.palette.grey900)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  place: { marginVertical: spacing.small },
  // Room for the last card's tooltip.
  cards: { paddingBottom: spacing.giantXxL },
  empty: { alignItems: "center", gap: spacing.medium },
  emptyText: { ...typography.styles.bodyM("", colors.palette.grey900), textAlign: "center" },
});
