import { useEffect } from "react";
import { useCustomVModal } from "@/components/kit/useCustomVModal";
import { useModal } from "@/components/kit/useModal";
import { links } from "@/platform/links";
import { push } from "@/platform/push";
import { useAppSelector } from "@/store/hooks";

/** No dialog outlives the session in which it opened, or covers what a message or a link opens. */
export function useDialogEnds(isDrawn: boolean) {
  const { hideModal } = useModal();
  const { hideCustomVModal } = useCustomVModal();
  const isAuth = useAppSelector(({ auth }) => auth.isAuth);

  useEffect(() => {
    if (!isDrawn) return;
    function closeAll() {
      hideModal();
      hideCustomVModal();
    }
    if (!isAuth) closeAll();
    const ends = [push.onOpened(closeAll), links.onLink(closeAll)];
    return () => {
      for (const end of ends) end();
    };
  }, [isDrawn, isAuth, hideModal, hideCustomVModal]);
}
