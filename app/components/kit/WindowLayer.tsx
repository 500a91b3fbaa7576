import { useEffect, useEffectEvent } from "react";
import { Modal, type ModalProps } from "react-native";
import { useIsOnTop } from "@/components/kit/useIsOnTop";
import { backButton } from "@/platform/backButton";

type Props = Omit<ModalProps, "onRequestClose"> & { onLeave: () => void };

/**
 * React Native's `Modal`, for what reaches beyond the view of its screen. Being a window of its own
 * it would lie above every dialog and every other screen, so it goes while there is one.
 */
export function WindowLayer({ visible = true, onLeave, ...modal }: Props) {
  const isShown = useIsOnTop() && visible;
  const leave = useEffectEvent(onLeave);

  useEffect(() => {
    if (!isShown) return;
    return backButton.addHandler(() => {
      leave();
      return true;
    });
  }, [isShown]);

  return (
    <Modal
      statusBarTranslucent
      navigationBarTranslucent
      {...modal}
      visible={isShown}
      onRequestClose={onLeave}
    />
  );
}
