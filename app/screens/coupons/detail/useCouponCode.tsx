import { useNavigation } from "@react-navigation/native";
import { useModal } from "@/components/kit/useModal";
import { Modal } from "@/components/nvl/modal/Modal";
import { NO_AVAILABLE_CODES } from "@/services/coupons/types";
import { getCouponCode } from "@/store/coupons/myCoupons.thunks";
import { useAppDispatch } from "@/store/hooks";

export function useCouponCode() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { showModal, hideModal } = useModal();

  return async (couponId: number) => {
    const answer = await dispatch(getCouponCode(couponId));
    if (navigation.isFocused() && (answer === null || answer === NO_AVAILABLE_CODES)) {
      const preset = answer === null ? "genericError" : "emptyCodesCoupons";
      showModal(<Modal preset={preset} mainOnPress={hideModal} onClose={hideModal} />);
    }
    return answer;
  };
}
