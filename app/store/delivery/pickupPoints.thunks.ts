import { pickUpPointsApi as api } from "@/services/delivery/PickUpPointsApi";
import type { Place } from "@/services/delivery/placeKey";
import type { ChosenPickupPoint } from "@/services/delivery/types";
import { changePlace } from "@/store/delivery/changePlace";
import { untilNextCustomer } from "@/store/delivery/nextCustomer";
import {
  clearPreviousStoresPickupPoints,
  clearQuickPickupPoints,
  clearScheduledPickupPoints,
  setErrorPreviousStores,
  setErrorQuick,
  setErrorScheduled,
  setIsLoadingPreviousStores,
  setIsLoadingQuick,
  setIsLoadingScheduled,
  setPreviousStoresPickupPoints,
  setQuickPickupPoints,
  setScheduledPickupPoints,
} from "@/store/delivery/pickupPoints";
import { untilLogout } from "@/store/lateAnswers";
import type { AppThunk } from "@/store/store";

const scheduled = {
  salesChannel: "SCHEDULED",
  search: "getScheduledPickUpPoints",
  post: "postScheduledPickUpPoint",
  setIsLoading: setIsLoadingScheduled,
  setPoints: setScheduledPickupPoints,
  setError: setErrorScheduled,
  postError: "Error al enviar los datos para puntos programados",
} as const;

const quick = {
  salesChannel: "IMMEDIATE",
  search: "getQuickPickUpPoints",
  post: "postQuickPickUpPoint",
  setIsLoading: setIsLoadingQuick,
  setPoints: setQuickPickupPoints,
  setError: setErrorQuick,
  postError: "Error al enviar los datos para puntos rápidos",
} as const;

type Channel = typeof scheduled | typeof quick;

/** Rejects after a failure. */
const searchIn = (channel: Channel) => (longitude: string, latitude: string) =>
  untilLogout(async (send) => {
    send(channel.setIsLoading(true));
    const result = await api[channel.search](longitude, latitude);
    if (result.kind !== "ok") {
      send(channel.setError("Error de conexión"));
      throw new Error("custom-error");
    }
    send(channel.setPoints(result.data));
    send(channel.setIsLoading(false));
    return result.data;
  });

/** Never rejects: a failure is in the result and in the slice. */
const chooseIn = (channel: Channel) => (point: ChosenPickupPoint) =>
  untilLogout(async (send) => {
    send(channel.setError(null));
    send(channel.setIsLoading(true));
    const { street, number, complement, city } = point;
    const place: Place = {
      salesChannel: channel.salesChannel,
      regionCustomData: { selectedDeliveryChannel: "pickup-in-point" },
      shippingAddresses: [{ street, number, complement, city }],
    };
    const result = await changePlace(send, place, () => api[channel.post](point));
    send(channel.setError(result.kind === "ok" ? null : channel.postError));
    return result;
  });

export const fetchScheduledPickupPoints = searchIn(scheduled);
export const fetchQuickPickupPoints = searchIn(quick);
export const postScheduledPickupPoint = chooseIn(scheduled);
export const postQuickPickupPoint = chooseIn(quick);

export const fetchPreviousStoresPickupPoints = () =>
  untilNextCustomer(async (send) => {
    send(setIsLoadingPreviousStores(true));
    const result = await api.getPreviousStoresPickUpPoints();
    if (result.kind !== "ok") {
      send(setErrorPreviousStores("Error al cargar las tiendas anteriores"));
      return undefined;
    }
    send(setPreviousStoresPickupPoints(result.data));
    send(setIsLoadingPreviousStores(false));
    return result.data;
  });

export const clearScheduledPickupPointsData = (): AppThunk => (dispatch) => {
  dispatch(clearScheduledPickupPoints());
};

export const clearQuickPickupPointsData = (): AppThunk => (dispatch) => {
  dispatch(clearQuickPickupPoints());
};

export const clearPreviousStoresPickupPointsData = (): AppThunk => (dispatch) => {
  dispatch(clearPreviousStoresPickupPoints());
};
