import { useModal } from "@/components/kit/useModal";
import { navigate } from "@/routes/ref";
import { goToStoreCoupons } from "@/screens/coupons/couponActions";
import { InfoStateCard, type StateCard } from "@/screens/coupons/surprise/InfoStateCard";

const cards = {
  error: {
    headerTitleTx: "surpriseCoupon.scannerHeader",
    imageSource: require("@/assets/images/warning.svg"),
    titleTx: "surpriseCoupon.genericErrorTitle",
    descriptionTx: "surpriseCoupon.genericErrorDescription",
    secondaryButtonTx: "emptyStateComponent.scanner.scanAgain",
  },
  notCurrent: {
    headerTitleTx: "surpriseCoupon.scannerHeader",
    imageSource: require("@/assets/images/surpriseBox.svg"),
    titleTx: "surpriseCoupon.notActiveCouponsTitle",
    descriptionTx: "surpriseCoupon.notActiveCouponsDescription",
    secondaryButtonTx: "emptyStateComponent.scanner.scanAgain",
  },
  alreadyExchanged: {
    headerTitleTx: "surpriseCoupon.seeInMyCoupons",
    imageSource: require("@/assets/images/surpriseBox.svg"),
    titleTx: "surpriseCoupon.alreadyExchangeCouponTitle",
    descriptionTx: "surpriseCoupon.alreadyExchangeCouponDescription",
    secondaryButtonTx: "surpriseCoupon.seeInMyCoupons",
  },
} satisfies Record<string, StateCard>;

export function useStateCards() {
  const { showModal, hideModal } = useModal();
  return (name: keyof typeof cards) =>
    showModal(
      <InfoStateCard
        {...cards[name]}
        onPress={() => {
          hideModal();
          navigate("Home");
        }}
        secondaryButtonOnPress={() => {
          hideModal();
          if (name === "alreadyExchanged") goToStoreCoupons();
        }}
      />,
    );
}
