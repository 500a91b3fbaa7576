import { useEffect, useEffectEvent } from "react";
import { StyleSheet } from "react-native";
import { useIsInFront } from "@/components/kit/useIsInFront";
import { useModal } from "@/components/kit/useModal";
import { Modal } from "@/components/nvl/modal/Modal";
import { setCouponActivationError } from "@/store/coupons/myCoupons";
import { useAppDispatch, useAppSelector } from "@/store/hooks";

/** The screen in front tells of a refused activation. With `onLeave` the only way is out. */
export function useActivationWarning(onLeave?: () => void) {
  const dispatch = useAppDispatch();
  const { showModal, hideModal } = useModal();
  const isInFront = useIsInFront();
  const error = useAppSelector((state) => state.myCoupons.couponActivationError);

  function close() {
    dispatch(setCouponActivationError(null));
    hideModal();
    onLeave?.();
  }

  const warn = useEffectEvent(() =>
    showModal(
      <Modal
        preset="warningCoupons"
        isXVisible={!onLeave}
        imageStyle={styles.picture}
        modalContainerStyle={styles.dialog}
        mainOnPress={close}
        onClose={close}
      />,
      { onBackdropPress: close },
    ),
  );

  useEffect(() => {
    if (isInFront && error) warn();
  }, [isInFront, error]);
}

const styles = StyleSheet.create({
  picture: { width: 120, height: 120 },
  dialog: { width: "95%" },
});
