import { useIsFocused, useNavigationState } from "@react-navigation/native";
import { useEffect, useEffectEvent } from "react";
import { preloadImages } from "@/components/base/Image";
import type { AppNavigation } from "@/navigation/params";
import type { CouponsTabs } from "@/navigation/params/coupons";
import { appState } from "@/platform/appState";
import { useActivationWarning } from "@/screens/coupons/useActivationWarning";
import { setCouponActivationError, setLoadingRedirection } from "@/store/coupons/myCoupons";
import { getMyCoupons, refetchCoupons } from "@/store/coupons/myCoupons.thunks";
import { useAppDispatch, useAppSelector } from "@/store/hooks";

export type CouponsTabProps = {
  navigation: AppNavigation;
  route: { params?: CouponsTabs["MyCoupons"] };
};

/** What the coupon tabs of both faces do: keep the list fresh, and find the way back. */
export function useMyCoupons({ navigation, route }: CouponsTabProps) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const coupons = useAppSelector((state) => state.myCoupons.myCoupons);
  const isLoaded = useAppSelector((state) => state.myCoupons.loadedCoupons);
  const hasFailed = useAppSelector((state) => state.myCoupons.errorCoupons);
  const isRedirected = useAppSelector((state) => state.myCoupons.loadingRedirection);
  const hasDni = useAppSelector((state) => Boolean(state.user.user?.dni));
  const previousScreen = route.params?.previousScreen;

  useActivationWarning();

  async function refreshCoupons() {
    if (hasDni) await dispatch(refetchCoupons());
  }

  const load = useEffectEvent(() => (isLoaded ? refreshCoupons() : dispatch(getMyCoupons())));
  useEffect(() => {
    if (isFocused) load();
  }, [isFocused]);

  // A message raises the spinner, also while this tab is open already; only a fetch lowers it.
  useEffect(() => {
    if (isFocused && isRedirected) dispatch(getMyCoupons());
  }, [isFocused, isRedirected, dispatch]);

  useEffect(
    () =>
      appState.onChange((state) => {
        if (state !== "background") dispatch(getMyCoupons());
      }),
    [dispatch],
  );

  useEffect(() => {
    preloadImages(coupons.map(({ coupon }) => coupon.image.ci_url).filter(Boolean));
  }, [coupons]);

  const isOpenTab = useNavigationState(({ routes, index }) => routes[index]?.name === "MyCoupons");
  useEffect(() => {
    if (previousScreen && !isOpenTab) navigation.setParams({ previousScreen: undefined });
  }, [previousScreen, isOpenTab, navigation]);

  function backAction() {
    dispatch(setCouponActivationError(null));
    if (previousScreen === "Savings") {
      navigation.setParams({ previousScreen: undefined });
      navigation.navigate("Savings", { previousScreen: "MyCoupons" });
    } else if (navigation.canGoBack()) navigation.goBack();
    else navigation.navigate("FooterHome");
  }

  /** As after a message: the spinner, and a fetch. */
  const retry = () => dispatch(setLoadingRedirection(true));

  return {
    coupons,
    isWaiting: isRedirected || !isLoaded,
    hasFailed,
    retry,
    refreshCoupons,
    backAction,
  };
}
