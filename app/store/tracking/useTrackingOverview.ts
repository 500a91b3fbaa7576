import { useFocusEffect } from "@react-navigation/native";
import { useCallback } from "react";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import { clearTrackingOverview } from "@/store/tracking/tracking";
import { getTrackingOverview } from "@/store/tracking/tracking.thunks";

/** Keeps the customer's orders in the store while the screen is in front, fresh at each visit. */
export function useTrackingOverview() {
  const dispatch = useAppDispatch();
  const sessionToken = useAppSelector(({ ecommerceLogin }) => ecommerceLogin.data?.sessionToken);

  useFocusEffect(
    // The effect runs again whenever this function changes.
    useCallback(() => {
      if (sessionToken) dispatch(getTrackingOverview());
      return () => void dispatch(clearTrackingOverview());
    }, [dispatch, sessionToken]),
  );
}
