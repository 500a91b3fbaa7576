import { useEffect } from "react";
import { useModal } from "@/components/kit/useModal";
import { Modal } from "@/components/nvl/modal/Modal";
import { Constants } from "@/config/constants/Constants";
import { appState } from "@/platform/appState";
import { backButton } from "@/platform/backButton";
import { device, phoneOS } from "@/platform/device";
import { checkAppVersion } from "@/store/core/version.thunks";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import { openOutside } from "@/utils/openLink";

const swallowPress = () => true;

/** Asks for newer versions at every return to the app and tells the user about them. */
export function useUpdateDialog(setModalBlock: (block: boolean) => void) {
  const dispatch = useAppDispatch();
  const { showModal, hideModal } = useModal();
  const appStatus = useAppSelector(({ app }) => app.appStatus);

  useEffect(() => {
    const check = () =>
      dispatch(checkAppVersion(device.appVersion, Constants.APP_VERSION, phoneOS));
    check();
    return appState.onChange(check);
  }, [dispatch]);

  useEffect(() => {
    if (!appStatus) return;
    const { forceUpdate = false, suggestUpdate, urlUpdate } = appStatus;
    // Never removed: nobody goes on with a version that the services no longer know.
    if (forceUpdate) backButton.addHandler(swallowPress);
    if (!forceUpdate && !suggestUpdate) return;

    setModalBlock(forceUpdate);
    showModal(
      <Modal
        preset="update"
        isXVisible={!forceUpdate}
        onClose={forceUpdate ? undefined : hideModal}
        mainOnPress={() => {
          hideModal();
          openOutside(urlUpdate?.[phoneOS] ?? "");
        }}
      />,
    );
  }, [appStatus, setModalBlock, showModal, hideModal]);
}
