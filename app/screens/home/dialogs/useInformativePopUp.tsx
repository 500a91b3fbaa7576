import { useIsFocused } from "@react-navigation/native";
import { useEffect, useEffectEvent, useState } from "react";
import { StyleSheet } from "react-native";
import { Modal } from "@/components/nvl/modal/Modal";
import { Constants } from "@/config/constants/Constants";
import { Events } from "@/config/constants/Events";
import { useHomeDialog } from "@/screens/home/dialogs/useHomeDialog";
import { usePopUpHistory } from "@/screens/home/dialogs/usePopUpHistory";
import type { InformativePopUp } from "@/services/home/types";
import { getActivePopUP } from "@/store/home/popUps.thunks";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import { horizontalScale, verticalScale } from "@/theme/scale";
import { spacing } from "@/theme/spacing";
import { analyticsEvent } from "@/utils/analytics";
import { load } from "@/utils/storage";

/** Delays loading the pop-up, so that the home's own data load first. */
const LOAD_MS = 500;

export function useInformativePopUp(mayShow: boolean) {
  const dispatch = useAppDispatch();
  const dialog = useHomeDialog();
  const { hasUserSeenPopUp, markPopUpAsSeen } = usePopUpHistory();
  const isFocused = useIsFocused();
  const { isAuth, welcomeDone } = useAppSelector((state) => state.auth);
  const userId = useAppSelector((state) => state.user.user?.id.toString());
  const { popUp, isLoading } = useAppSelector((state) => state.popUps);
  // The phone may fail to store that the pop-up was seen. Without this state, the pop-up would then
  // open again at once.
  const [dismissedId, setDismissedId] = useState<string>();

  const mayLoad = isFocused && (!isAuth || welcomeDone);
  useEffect(() => {
    if (!mayLoad) return;
    const timer = setTimeout(() => dispatch(getActivePopUP(isAuth)), LOAD_MS);
    return () => clearTimeout(timer);
  }, [dispatch, isAuth, mayLoad]);

  const handleInformativeModal = useEffectEvent(
    ({ pop_id, pop_title, pop_description, icon }: InformativePopUp) => {
      function dismiss() {
        dialog.hide();
        setDismissedId(pop_id);
        markPopUpAsSeen({ userId, popUpId: pop_id });
      }
      dialog.show(
        <Modal
          isXVisible={false}
          image={icon && { uri: icon.url }}
          imageStyle={styles.picture}
          mainText={pop_title}
          secondaryText={pop_description}
          mainButtonTx="modal.informativePopUp.mainButton"
          mainOnPress={() => {
            analyticsEvent(Events.POP_PUP);
            dismiss();
          }}
        />,
        dismiss,
      );
    },
  );

  useEffect(() => {
    if (!mayShow || isLoading || !popUp || popUp.pop_id === dismissedId) return;
    let isCurrent = true;
    /** Despite its name, returns whether the pop-up is still to be shown. */
    async function getInformativePopUpShown(popUpId: string) {
      const isConfirmed = (await load(Constants.ASYNC_STORAGE.EMAIL_CONFIRMATION)) === "true";
      if (userId && !isConfirmed) return false;
      return !(await hasUserSeenPopUp({ userId, popUpId }));
    }
    getInformativePopUpShown(popUp.pop_id).then(
      (isStillDue) => isStillDue && isCurrent && handleInformativeModal(popUp),
    );
    return () => {
      isCurrent = false;
    };
  }, [mayShow, isLoading, popUp, dismissedId, userId, hasUserSeenPopUp]);
}

const styles = StyleSheet.create({
  picture: {
    width: horizontalScale(120),
    height: verticalScale(120),
    marginVertical: spacing.extraSmall,
  },
});
