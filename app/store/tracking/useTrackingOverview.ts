import { useFocusEffect } from "@react-navigation/native";
import { useCallback } from "react";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import { clearTrackingOverview } from "@/store/tracking/tracking";
import { getTrackingOverview } from "@/store/tracking/tracking.thunks";

export function useTrackingOverview() {
  const dispatch = useAppDispatch();
  const sessionToken = useAppSelector(({ ecommerceLogin }) => ecommerceLogin.data?.sessionToken);

  useFocusEffect(
    // `useCallback`, because `useFocusEffect` runs the effect again for every new function.
    useCallback(() => {
      if (sessionToken) dispatch(getTrackingOverview());
      return () => void dispatch(clearTrackingOverview());
    }, [dispatch, sessionToken]),
  );
}
