import { onStoreFvlPress } from "@/components/home/cardApp";
import { openScreen, openSection } from "@/components/home/openSection";
import { useDeeplinkingInsideApp } from "@/components/home/useDeeplinkingInsideApp";
import { Constants } from "@/config/constants/Constants";
import { Events } from "@/config/constants/Events";
import { WEBVIEW_SCREEN_ROUTES } from "@/routes/names";
import { navigate } from "@/routes/ref";
import type { StoreBanner } from "@/services/home/types";
import { clearScannerState } from "@/store/coupons/myCoupons";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import { analyticsEvent, analyticsEventParams } from "@/utils/analytics";
import { openOutside } from "@/utils/openLink";

export function useHome() {
  const dispatch = useAppDispatch();
  const isAuth = useAppSelector((state) => state.auth.isAuth);
  const { deeplinkingProcess } = useDeeplinkingInsideApp();

  /** The key is the event that the back end gives a shortcut. */
  const destinations = new Map<string, () => void>([
    [Events.PROMOTIONS, () => openSection(WEBVIEW_SCREEN_ROUTES.PROMOTIONS)],
    [Events.PAMPHLETS, () => openSection(WEBVIEW_SCREEN_ROUTES.BROCHURES)],
    [Events.BRANCHES, () => openSection(WEBVIEW_SCREEN_ROUTES.BRANCHES)],
    [Events.CARD_MINORVALE, onStoreFvlPress],
    [Events.ECOMMERCE, () => openOutside(Constants.URI_COMPRA_ONLINE)],
    [Events.MY_TICKETS, () => navigate("MyTickets")],
    [Events.MY_COUPONS, () => openScreen("MyCoupons")],
    [Events.PURCHASE_LIST, () => navigate("ShopListMain")],
    [Events.SURPRISE_COUPON, openSurpriseScanner],
  ]);

  function openSurpriseScanner() {
    dispatch(clearScannerState());
    navigate("SurpriseCameraScanner");
  }

  return {
    /** Returns false for a shortcut that this version of the app doesn't know. */
    followShortcut(event: string): boolean {
      analyticsEvent(event);
      destinations.get(event)?.();
      return destinations.has(event);
    },

    handleOnPressBanner({ id, fileName, url, section }: StoreBanner) {
      analyticsEventParams(Events.VIEW_PROMOTION, { promotion_id: id, promotion_name: fileName });
      deeplinkingProcess(url, section?.path);
    },

    onPressCalculator() {
      analyticsEvent(Events.CALCULADORA_HOME);
      navigate(isAuth ? "PricedList" : "Login");
    },

    onPressSavingsCard() {
      if (isAuth) analyticsEvent(Events.SAVING_HOME_SCREEN);
      navigate(isAuth ? "Savings" : "Login");
    },

    onPressMyCoupons(couponId?: number) {
      analyticsEvent(Events.MY_COUPONS);
      if (isAuth) navigate("Home", { screen: "MyCoupons", params: { couponId } });
      else navigate("Login");
    },

    onPressMyEmployeeDiscount() {
      analyticsEvent(Events.EMPLOYEE_BENEFITS);
      navigate("EmployeeDiscountListScreen");
    },
  };
}
