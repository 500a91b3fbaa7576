import { useState } from "react";
import { ScrollView } from "react-native";
import { MarketCard } from "@/components/delivery/MarketCard";
import { RefreshControl } from "@/platform/refresh";
import { deliveryStyles } from "@/screens/delivery/deliveryStyles";
import { getGeoMachineLastMarketData } from "@/screens/delivery/machine/selectors";
import { chosenPreviousStore, previousStoreToMarket } from "@/screens/delivery/markets";
import { StepButton } from "@/screens/delivery/StepButton";
import { StepLayout } from "@/screens/delivery/StepLayout";
import { TouchableText } from "@/screens/delivery/TouchableText";
import { useGeolocationMachine } from "@/screens/delivery/useGeolocationMachine";
import { useReceiverName } from "@/screens/delivery/useReceiverName";
import type { PickupPoint } from "@/services/delivery/types";
import { fetchPreviousStoresPickupPoints } from "@/store/delivery/pickupPoints.thunks";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import { translate } from "@/texts/translate";

export function LastMarketSelectedScreen() {
  const dispatch = useAppDispatch();
  const { state, send, goBack } = useGeolocationMachine();
  const receiverName = useReceiverName();
  const slice = useAppSelector((state) => state.pickupPoints);
  const [selectedId, setSelectedId] = useState<PickupPoint["id"]>();
  const points =
    slice.previousStoresPickupPoints?.pickupPoints ?? getGeoMachineLastMarketData(state.context);
  const selected = points.find(({ id }) => id === selectedId);

  function confirm() {
    if (!selected) return;
    const selectedMarket = chosenPreviousStore(selected, receiverName);
    send({ type: "SET_SELECTED_MARKET", selectedMarket }, { type: "NEXT" });
  }

  return (
    <StepLayout
      title="geo-selection.title"
      description="geolocation.lastMarketSelected.description"
      onBack={goBack}
      cta={
        <StepButton
          disabled={!selected}
          onPress={confirm}
          tx="geolocation.delivery-options.buttons.next"
        />
      }
    >
      <ScrollView
        contentContainerStyle={deliveryStyles.cards}
        refreshControl={
          <RefreshControl
            onRefresh={() => dispatch(fetchPreviousStoresPickupPoints())}
            refreshing={slice.isLoadingPreviousStores}
          />
        }
        showsVerticalScrollIndicator={false}
      >
        {points.map((point) => (
          <MarketCard
            key={point.id}
            data={previousStoreToMarket(point)}
            onPress={() => setSelectedId(point === selected ? undefined : point.id)}
            selected={point === selected}
          />
        ))}
        <TouchableText onPress={() => send({ type: "GO_ADDRESS_SEARCH" })}>
          {translate("geolocation.lastMarketSelected.goAddressSearch")}
        </TouchableText>
      </ScrollView>
    </StepLayout>
  );
}
