import { useEffect, useEffectEvent } from "react";
import { useCustomVModal } from "@/components/kit/useCustomVModal";
import { useModal } from "@/components/kit/useModal";
import { push } from "@/platform/push";
import { useAppSelector } from "@/store/hooks";

export function useCloseDialogs() {
  const { hideModal } = useModal();
  const { hideCustomVModal } = useCustomVModal();
  return () => {
    hideModal();
    hideCustomVModal();
  };
}

export function useDialogEnds(isDrawn: boolean) {
  const closeDialogs = useEffectEvent(useCloseDialogs());
  const isAuth = useAppSelector(({ auth }) => auth.isAuth);

  useEffect(() => {
    if (!isDrawn) return;
    if (!isAuth) closeDialogs();
    return push.onOpened(closeDialogs);
  }, [isDrawn, isAuth]);
}
