import type { IconName } from "@/components/base/Icon";
import { openScreen } from "@/components/home/openSection";
import { Constants } from "@/config/constants/Constants";
import { Events } from "@/config/constants/Events";
import { resetRoot } from "@/navigation/ref";
import { followShortcut, onPressMyEmployeeDiscount } from "@/screens/home/homeActions";
import { closeSession } from "@/store/core/logOut.thunks";
import { useAppFeatures } from "@/store/core/useAppFeatures";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import type { TextKey } from "@/texts/translate";
import { analyticsEvent } from "@/utils/analytics";

const { MENU_FEATURES: ids, SECTION_OPTIONS } = Constants;

export type MenuItem = {
  /** Also the name of the flag that shows the row. */
  id: string;
  labelTx: TextKey;
  icon: IconName;
  onPress: () => void;
  disabled?: boolean;
  isBusy?: boolean;
};

/** A rule stands under these positions of the shown rows, whichever they are. */
export const indexSeparators = [0, 1, 5, 7];

const shortcut = (event: string) => () => followShortcut(event);

const screen = (name: string, event: string) => () => {
  openScreen(name);
  analyticsEvent(event);
};

function featureRows(isAuth: boolean): MenuItem[] {
  const row = (id: string, labelTx: TextKey, icon: IconName, onPress: () => void): MenuItem => ({
    id,
    labelTx,
    icon,
    onPress,
  });
  const personal: typeof row = (...fields) => ({ ...row(...fields), disabled: !isAuth });
  const feedback = screen(isAuth ? "Feedback" : "FeedbackGuest", Events.FEEDBACK);
  const questions = screen(isAuth ? "Questions" : "QuestionsGuest", Events.FAQ);
  return [
    personal(ids.MY_COUPONS, "menuScreen.myCoupons", "coupon", shortcut(Events.MY_COUPONS)),
    row(ids.SCANNER, "menuScreen.scanner", "barcode", screen("Scanner", Events.SCANNER)),
    row(ids.PROMOTIONS, "menuScreen.promotions", "promotions", shortcut(Events.PROMOTIONS)),
    row(ids.PAMPHLETS, "menuScreen.pamphlets", "pamphlets", shortcut(Events.PAMPHLETS)),
    row(ids.BRANCHES, "menuScreen.branchs", "map", shortcut(Events.BRANCHES)),
    row(ids.ECOMMERCE, "menuScreen.eCommerce", "store", shortcut(Events.ECOMMERCE)),
    personal(ids.MY_TICKETS, "menuScreen.myTickets", "ticket", shortcut(Events.MY_TICKETS)),
    personal(ids.MY_PROFILE, "menuScreen.myProfile", "user", screen("Profile", Events.MY_PROFILE)),
    row(
      ids.EMPLOYEE_BENEFITS,
      "menuScreen.employeeBenefits",
      "norvale_team",
      onPressMyEmployeeDiscount,
    ),
    row(ids.FEEDBACK, "menuScreen.feedback", "feedback", feedback),
    row(ids.FAQ, "menuScreen.faq", "faq", questions),
  ];
}

/** The rows that the flags switch on, and last the way out. */
export function useMenu(): MenuItem[] {
  const dispatch = useAppDispatch();
  const { isAppFeatureEnabled } = useAppFeatures();
  const { isAuth, isLoggingOut } = useAppSelector((state) => state.auth);
  const isEmployee = useAppSelector((state) => state.employeeDiscountSucursales.isEmployee);

  const isShown = ({ id }: MenuItem) =>
    isAppFeatureEnabled(id, SECTION_OPTIONS.MENU) &&
    (id !== ids.EMPLOYEE_BENEFITS || (isAuth && isEmployee));

  const wayOut: MenuItem = {
    id: ids.LOG_OUT,
    labelTx: isAuth ? "menuScreen.closeSession" : "menuScreen.leave",
    icon: "leave",
    isBusy: isAuth && isLoggingOut,
    onPress: () =>
      isAuth ? dispatch(closeSession()) : resetRoot({ routes: [{ name: "Welcome" }] }),
  };
  return [...featureRows(isAuth).filter(isShown), wayOut];
}
