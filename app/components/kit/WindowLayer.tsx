import { useEffect, useEffectEvent } from "react";
import { Modal, type ModalProps } from "react-native";
import { useIsOnTop } from "@/components/kit/useIsOnTop";
import { backButton } from "@/platform/backButton";

type Props = Omit<ModalProps, "onRequestClose"> & { onLeave: () => void };

/**
 * React Native's `Modal`, for content that must cover more than its own screen. A `Modal` lies
 * above every other screen and dialog, so `WindowLayer` hides while any of them is in front.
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
