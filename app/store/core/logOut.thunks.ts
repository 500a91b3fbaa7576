import { Constants } from "@/config/constants/Constants";
import { Events } from "@/config/constants/Events";
import { identity } from "@/platform/identity";
import { setLastConnection } from "@/services/user/account";
import { resetAvatar } from "@/store/account/avatar";
import { setTickets } from "@/store/account/tickets";
import { resetEmployeeDiscountState } from "@/store/benefits/employeeDiscount";
import { resetBranchesState, setLastSeeks } from "@/store/branches/branches";
import { resetLocationState } from "@/store/branches/location";
import { resetPricedListState } from "@/store/branches/pricedList";
import { resetScannedProductState } from "@/store/branches/scanner";
import { resetCartState } from "@/store/cart/cart";
import { resetReturnables } from "@/store/cart/returnables";
import { clearSubCarts } from "@/store/cart/subCarts";
import {
  clearMegaMenu,
  clearProductData,
  clearSearchResults,
  clearSearchResultsIntelligent,
} from "@/store/catalog/catalog";
import { resetDepartment } from "@/store/catalog/department";
import { clearSearchHistory } from "@/store/catalog/searchHistory";
import { resetStockState } from "@/store/catalog/stock";
import { clearCustomerData } from "@/store/checkout/customer";
import { resetCheckoutState } from "@/store/checkout/ecommerceCheckout";
import { clearPaymentSuccessOrder } from "@/store/checkout/order";
import { setLoginLoading } from "@/store/core/app";
import { setAuth, setErrorLogin, setLoggingOut, setLogin } from "@/store/core/auth";
import { setUser } from "@/store/core/user";
import { resetMyCouponsState } from "@/store/coupons/myCoupons";
import { resetSavingsState } from "@/store/coupons/savings";
import { resetAddressState } from "@/store/delivery/address";
import { clearDeliveryOptions } from "@/store/delivery/deliveryOptions";
import { clearBranchSelected } from "@/store/delivery/geolocation";
import { resetLogisticsState } from "@/store/delivery/logistics";
import { resetPickupPointsState } from "@/store/delivery/pickupPoints";
import { resetRecommendationState } from "@/store/home/AppRecommendation";
import { setCountUnreadNotification, setNotifications } from "@/store/home/notifications";
import { clearPopUp } from "@/store/home/popUps";
import { setShopingLists } from "@/store/lists/shopList";
import { resetEcommerce } from "@/store/session/ecommerce";
import { clearEcommerceLogin } from "@/store/session/ecommerceLogin";
import { removeStoredLogin } from "@/store/session/loginStorage";
import { sessionEnded } from "@/store/sessionEnded";
import { resetEcommerceHomeState } from "@/store/shop/ecommerceHome";
import type { AppThunk } from "@/store/store";
import { clearTrackingOverview } from "@/store/tracking/tracking";
import { analyticsEvent } from "@/utils/analytics";
import { endSession } from "@/utils/sessionNumber";
import { remove } from "@/utils/storage";

/** The signed-out screens get this long to open before a pop-up may show over them. */
const LEAVING_MS = 500;

const keys = Constants.ASYNC_STORAGE;

/** What the phone keeps of a person; everything else that is stored belongs to the phone. */
const PERSONAL_KEYS = [
  keys.BRANCH_SELECTED,
  keys.ECOMMERCE_SELECTED_EMAIL,
  keys.USER_SEARCH_HISTORY,
  keys.LAST_CROSS_DEVICE_CART,
  keys.FAVORITE_SAVE,
  keys.FAVORITE_IS_VALID,
  keys.USER_INFO,
];

const forgetPerson = () => [
  resetAvatar(),
  setCountUnreadNotification(0),
  setNotifications([]),
  setLastSeeks([]),
  setShopingLists([]),
  resetSavingsState(),
  setTickets([]),
  clearBranchSelected(),
  resetEcommerce(),
  resetCartState(),
  clearEcommerceLogin(),
  resetEmployeeDiscountState(),
  resetLogisticsState(),
  resetPricedListState(),
  clearCustomerData(),
  clearPaymentSuccessOrder(),
  resetCheckoutState(),
  clearDeliveryOptions(),
  resetAddressState(),
  resetEcommerceHomeState(),
  clearTrackingOverview(),
  resetReturnables(),
  clearSubCarts(),
  clearSearchHistory(),
  clearSearchResults(),
  clearProductData(),
  clearMegaMenu(),
  clearSearchResultsIntelligent(),
  resetDepartment(),
  resetStockState(),
  resetPickupPointsState(),
  clearPopUp(),
  resetBranchesState(),
  resetLocationState(),
  resetScannedProductState(),
  resetMyCouponsState(),
  resetRecommendationState(),
  sessionEnded(),
];

/** Leaves nothing of the person who was signed in. Never fails. */
export function logOut(): AppThunk<Promise<void>> {
  return async (dispatch) => {
    endSession();
    dispatch(setLoggingOut(true));
    dispatch(setLoginLoading(false));
    dispatch(setAuth(false));
    dispatch(setLogin(true));
    dispatch(setErrorLogin(false));
    dispatch(setUser(null));
    for (const action of forgetPerson()) dispatch(action);
    await clearPhone();
    setTimeout(() => dispatch(setLoggingOut(false)), LEAVING_MS);
  };
}

/** Removes what the phone keeps of a person, the sign-in included. Never fails. */
export async function clearPhone(): Promise<void> {
  await Promise.all([...PERSONAL_KEYS.map(remove), removeStoredLogin()]);
  try {
    await identity.signOut();
  } catch (error) {
    console.error("error", error);
  }
}

/** The user's own wish to leave: tells the back end of the last visit first. */
export function closeSession(): AppThunk<Promise<void>> {
  return async (dispatch, getState) => {
    if (getState().auth.isLoggingOut) return;
    const { user } = getState().user;
    analyticsEvent(Events.LOG_OUT);
    dispatch(setLoggingOut(true));
    await remove(keys.USER_INFO);
    if (user) await setLastConnection(user.dni);
    await dispatch(logOut());
  };
}
