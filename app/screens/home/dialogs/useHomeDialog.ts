import { useIsFocused, useNavigation } from "@react-navigation/native";
import { type ReactNode, useContext, useEffect, useEffectEvent, useRef } from "react";
import { CoveredContext } from "@/components/kit/CoveredContext";
import { useModal } from "@/components/kit/useModal";

export type HomeDialog = ReturnType<typeof useHomeDialog>;

/**
 * For dialogs that open without a press: they show only over the home, and close when the user
 * leaves it.
 */
export function useHomeDialog() {
  const { showModal, hideModal } = useModal();
  const navigation = useNavigation();
  const isCovered = useContext(CoveredContext);
  const isFocused = useIsFocused();
  const isUp = useRef(false);

  function show(content: ReactNode, onBackdropPress?: () => void) {
    if (!navigation.isFocused()) return;
    isUp.current = true;
    showModal(content, { onBackdropPress });
  }

  function hide() {
    if (isUp.current) hideModal();
    isUp.current = false;
  }

  useEffect(() => {
    if (!isCovered) isUp.current = false;
  }, [isCovered]);

  const makeWay = useEffectEvent(hide);
  useEffect(() => (isFocused ? () => makeWay() : undefined), [isFocused]);

  return { show, hide };
}
