import { deliveryOptionsApi } from "@/services/delivery/DeliveryOptionsApi";
import {
  clearDeliveryOptions,
  setDeliveryOptions,
  setError,
  setIsLoading,
} from "@/store/delivery/deliveryOptions";
import { untilLogout } from "@/store/lateAnswers";
import type { AppThunk } from "@/store/store";

export const fetchDeliveryOptionsAvailable = (longitude: string, latitude: string) =>
  untilLogout(async (send) => {
    send(setIsLoading(true));
    const result = await deliveryOptionsApi.getDeliveryOptionsAvailable(longitude, latitude);
    if (result.kind !== "ok") {
      send(setError("Error al cargar las opciones de entrega disponibles"));
      return undefined;
    }
    send(setDeliveryOptions(result.data));
    send(setIsLoading(false));
    return result.data;
  });

export const clearDeliveryOptionsData = (): AppThunk => (dispatch) => {
  dispatch(clearDeliveryOptions());
};
