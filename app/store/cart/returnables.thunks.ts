import { returnablesApi } from "@/services/cart/ReturnablesApi";
import { afterCartWrites } from "@/store/cart/cartWrites";
import * as returnables from "@/store/cart/returnables";
import { newestOnly } from "@/store/lateAnswers";
import type { AppThunk } from "@/store/store";
import { inTime } from "@/utils/inTime";

let latestRead = Promise.resolve();

/** Waits for the latest read of the products, but only up to the limit of `inTime`. */
export const finishContainersRead = () => inTime(latestRead);

export function fetchReturnableProducts(): AppThunk<Promise<void>> {
  return (dispatch) => {
    latestRead = dispatch(readReturnableProducts());
    return latestRead;
  };
}

const readReturnableProducts = () =>
  newestOnly("returnables", async (send) => {
    send(returnables.setLoading(true));
    send(returnables.setError(null));
    const answer = await returnablesApi.getReturnableProducts();
    if (answer.kind !== "ok") {
      console.error("[fetchReturnableProducts] Error:", answer.kind);
      send(returnables.setError("Error al obtener productos retornables"));
    }
    send(returnables.setReturnableProducts(answer.kind === "ok" ? answer.data : []));
    send(returnables.setLoading(false));
  });

export function submitContainerDecisions(): AppThunk<Promise<boolean>> {
  return async (dispatch, getState) => {
    const { products, selections } = getState().returnables;
    const containers = products.map(({ id, quantity }) => ({
      cartItemID: id,
      itemQuantity: quantity,
      returnsContainers: selections[id] ?? false,
    }));
    dispatch(returnables.setSubmitting(true));
    dispatch(returnables.setError(null));
    const answer = await afterCartWrites(() => returnablesApi.confirmContainers({ containers }));
    if (!answer) return false;
    if (answer.kind === "ok") {
      dispatch(returnables.setUserConfirmed(true));
      dispatch(returnables.resetSelectionsOnly());
    } else {
      console.error("[submitContainerDecisions] Error:", answer.kind);
      dispatch(returnables.setError("Error al confirmar envases retornables"));
      dispatch(returnables.setSubmitting(false));
    }
    return answer.kind === "ok";
  };
}

/**
 * Makes the cart's page ask about containers again. The page reads the products itself when
 * `hasUserConfirmed` turns false.
 */
export function askAboutContainers(): AppThunk<void> {
  return (dispatch, getState) => {
    if (getState().returnables.hasUserConfirmed) dispatch(returnables.setUserConfirmed(false));
    else dispatch(fetchReturnableProducts());
  };
}
