import { useEffect } from "react";
import { getFaqsAction } from "@/store/account/faqs.thunks";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import { trackingSelector } from "@/store/tracking/tracking";
import { getTrackingOverview } from "@/store/tracking/tracking.thunks";
import { useTrackingOverview } from "@/store/tracking/useTrackingOverview";

export function useTracking(orderId?: string) {
  const dispatch = useAppDispatch();
  const tracking = useAppSelector(trackingSelector);
  const hasQuestions = useAppSelector(({ faqs }) => faqs.loadedCategories);

  useTrackingOverview();

  useEffect(() => {
    if (!hasQuestions) dispatch(getFaqsAction());
  }, [dispatch, hasQuestions]);

  const trackingData = tracking.trackingOverview?.find(
    ({ order }) => orderId === undefined || order.orderId === orderId,
  );
  return {
    trackingData,
    isLoading: tracking.loadingTrackingOverview,
    hasError: tracking.errorTrackingOverview,
    /** The loaded list doesn't contain the order, so waiting is pointless. */
    isGone: tracking.loadedTrackingOverview && !trackingData,
    reload: () => dispatch(getTrackingOverview()),
  };
}
