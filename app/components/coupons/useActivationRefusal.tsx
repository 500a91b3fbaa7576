import { useEffect, useEffectEvent } from "react";
import { StyleSheet } from "react-native";
import { useIsInFront } from "@/components/kit/useIsInFront";
import { useModal } from "@/components/kit/useModal";
import { Modal } from "@/components/nvl/modal/Modal";

/**
 * Once the caller's screen is in front, a refused activation (`error`) opens a dialog. Closing the
 * dialog clears the error and calls `onLeave`.
 */
export function useActivationRefusal(error: unknown, clearError: () => void, onLeave?: () => void) {
  const { showModal, hideModal } = useModal();
  const isInFront = useIsInFront();

  function close() {
    clearError();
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
