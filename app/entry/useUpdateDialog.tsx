import { useEffect } from "react";
import { useModal } from "@/components/kit/useModal";
import { Constants } from "@/config/constants/Constants";
import { UpdateNotice } from "@/entry/UpdateNotice";
import { appState } from "@/platform/appState";
import { backButton } from "@/platform/backButton";
import { device, phoneOS } from "@/platform/device";
import { checkAppVersion } from "@/store/core/version.thunks";
import { useAppDispatch, useAppSelector } from "@/store/hooks";

const swallowPress = () => true;

/** Shows the notice of a suggested update. That of a forced update is `ForcedUpdate`. */
export function useUpdateDialog(setModalBlock: (block: boolean) => void, isDrawn: boolean) {
  const dispatch = useAppDispatch();
  const { showModal, hideModal } = useModal();
  const appStatus = useAppSelector(({ app }) => app.appStatus);
  const isForced = appStatus?.forceUpdate;

  useEffect(() => {
    if (!isDrawn) return;
    const check = () =>
      dispatch(checkAppVersion(device.appVersion, Constants.APP_VERSION, phoneOS));
    check();
    return appState.onChange(check);
  }, [dispatch, isDrawn]);

  useEffect(() => {
    // This handler is never removed: nobody may go on with a version that the services refuse.
    if (isForced) backButton.addHandler(swallowPress);
  }, [isForced]);

  useEffect(() => {
    if (!appStatus?.forceUpdate && !appStatus?.suggestUpdate) return;
    setModalBlock(Boolean(appStatus.forceUpdate));
    if (!appStatus.forceUpdate) showModal(<UpdateNotice onClose={hideModal} />);
  }, [appStatus, setModalBlock, showModal, hideModal]);
}
