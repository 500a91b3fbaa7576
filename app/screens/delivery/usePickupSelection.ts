import { useState } from "react";
import { formatOf, type PickupFormat } from "@/components/delivery/pickupFormats";
import { DeliveryOption } from "@/screens/delivery/machine/types";
import { chosenOnMap } from "@/screens/delivery/markets";
import { DEFAULT_USER_LOCATION } from "@/screens/delivery/regions";
import { useGeolocationMachine } from "@/screens/delivery/useGeolocationMachine";
import { useReceiverName } from "@/screens/delivery/useReceiverName";
import type { PickupPoint } from "@/services/delivery/types";

export function usePickupSelection() {
  const { context, send, goBack } = useGeolocationMachine();
  const receiverName = useReceiverName();
  const [tab, setTab] = useState(0);
  const [selectedId, setSelectedId] = useState<PickupPoint["id"]>();
  /** None while the row of chips is closed. */
  const [formats, setFormats] = useState<PickupFormat[]>();

  const { FOOD = [], ELECTRO = [] } = context.pickupPoints?.pickupPoints ?? {};
  const all = [...FOOD, ...ELECTRO.filter(({ id }) => !FOOD.some((point) => point.id === id))];
  const isQuick = context.deliveryOptionSelected === DeliveryOption.FastDelivery;
  const isFiltered = Boolean(formats?.length);
  const groups = (isQuick ? [all] : [FOOD, ELECTRO]).map((group) =>
    group.filter((point) => !isFiltered || formats?.some((format) => format === formatOf(point))),
  );
  const selected = all.find(({ id }) => id === selectedId);
  const { latitude, longitude } = context.selectedAddress?.userLocation ?? DEFAULT_USER_LOCATION;

  function confirm() {
    if (!selected) return;
    const selectedMarket = chosenOnMap(selected, receiverName);
    send({ type: "SET_SELECTED_MARKET", selectedMarket }, { type: "NEXT" });
  }

  return {
    home: { latitude, longitude },
    isQuick,
    groups,
    points: groups[tab] ?? [],
    tab,
    setTab,
    formats,
    setFormats,
    isFiltered,
    selected,
    toggle: ({ id }: PickupPoint) => setSelectedId(id === selectedId ? undefined : id),
    confirm,
    goBack,
  };
}
