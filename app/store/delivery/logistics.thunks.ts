import { nanoid } from "@reduxjs/toolkit";
import { logisticsApi, refusalTitles } from "@/services/delivery/LogisticsApi";
import type { DeliverySetupRequest, ShippingEstimateRequest } from "@/services/delivery/types";
import type { Problem } from "@/services/http/problems";
import {
  setDeliverySetup,
  setErrorDeliverySetup,
  setErrorQuickDeliverySetup,
  setErrorShippingEstimate,
  setEstimateSignature,
  setLoadingDeliverySetup,
  setLoadingQuickDeliverySetup,
  setLoadingShippingEstimate,
  setQuickDeliverySetup,
  setShippingEstimate,
} from "@/store/delivery/logistics";
import { moveCart } from "@/store/delivery/moveCart";
import { untilLogout } from "@/store/lateAnswers";
import type { AppThunk } from "@/store/store";

const NO_QUICK_DELIVERY = "logistics-service.delivery-service.quick-commerce-not-available";

type OnProblem = (problem: Problem) => void;

/** Rejects when the service refuses the address; any other failure only raises the error flag. */
export const setupDeliveryScheduled = (request: DeliverySetupRequest, onProblem?: OnProblem) =>
  untilLogout(async (send) => {
    send(setLoadingDeliverySetup(true));
    const result = await moveCart(send, () => logisticsApi.setupDeliveryScheduled(request));
    if (result.kind === "ok") return send(setDeliverySetup(result.data));
    send(setErrorDeliverySetup(true));
    onProblem?.(result);
    if (result.kind === "custom-error") throw new Error("custom-error");
  });

/** Rejects after every failure, with a message that tells them apart. */
export const setupDeliveryQuickCommerce = (request: DeliverySetupRequest, onProblem?: OnProblem) =>
  untilLogout(async (send) => {
    send(setLoadingQuickDeliverySetup(true));
    const result = await moveCart(send, () => logisticsApi.setupDeliveryQuickCommerce(request));
    if (result.kind === "ok") return send(setQuickDeliverySetup(result.data));
    send(setErrorQuickDeliverySetup(true));
    onProblem?.(result);
    if (result.kind !== "custom-error") throw new Error("quick-delivery-not-available");
    const isOutOfReach = refusalTitles(result)[0] === NO_QUICK_DELIVERY;
    throw new Error(isOutOfReach ? "quick-commerce-not-available" : "custom-error");
  });

/** Rejects when the service refuses the request; any other failure only raises the error flag. */
export function getShippingEstimate(request: ShippingEstimateRequest): AppThunk<Promise<void>> {
  return async (dispatch, getState) => {
    const { payload: signature } = dispatch(setEstimateSignature(nanoid()));
    dispatch(setLoadingShippingEstimate(true));
    const result = await logisticsApi.getShippingEstimate(request);
    // Another postal code, another product or a logout has come since.
    if (getState().logistics.estimateSignature !== signature) return;
    dispatch(
      result.kind === "ok" ? setShippingEstimate(result.data) : setErrorShippingEstimate(true),
    );
    if (result.kind === "custom-error") throw new Error("custom-error");
  };
}
