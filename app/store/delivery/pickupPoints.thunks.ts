import { pickUpPointsApi as api } from "@/services/delivery/PickUpPointsApi";
import type { ChosenPickupPoint } from "@/services/delivery/types";
import { moveCart } from "@/store/delivery/moveCart";
import {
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

const scheduled = {
  search: "getScheduledPickUpPoints",
  post: "postScheduledPickUpPoint",
  setIsLoading: setIsLoadingScheduled,
  setPoints: setScheduledPickupPoints,
  setError: setErrorScheduled,
  postError: "Error al enviar los datos para puntos programados",
} as const;

const quick = {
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

/** Only the channel's error in the slice tells of a failure. */
const chooseIn = (channel: Channel) => (point: ChosenPickupPoint) =>
  untilLogout(async (send) => {
    send(channel.setError(null));
    send(channel.setIsLoading(true));
    const result = await moveCart(send, () => api[channel.post](point));
    if (result.kind !== "ok") return send(channel.setError(channel.postError));
    send(channel.setIsLoading(false));
  });

export const fetchScheduledPickupPoints = searchIn(scheduled);
export const fetchQuickPickupPoints = searchIn(quick);
export const postScheduledPickupPoint = chooseIn(scheduled);
export const postQuickPickupPoint = chooseIn(quick);

/** Gives nothing after a failure, which stays in the slice. */
export const fetchPreviousStoresPickupPoints = () =>
  untilLogout(async (send) => {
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
