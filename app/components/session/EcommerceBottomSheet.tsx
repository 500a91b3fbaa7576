import { useIsFocused } from "@react-navigation/native";
import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef } from "react";
import { type BottomSheetHandle, BottomSheetModal } from "@/components/nvl/BottomSheetModal";
import { EcommerceBottomSheetNavigator } from "@/components/session/EcommerceBottomSheetNavigator";
import { useEcommerceNavigationContext } from "@/components/session/EcommerceNavigationProvider";
import { tellFailure } from "@/components/session/tellFailure";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import { clearNavigateToScreen } from "@/store/session/ecommerce";
import { getEmails } from "@/store/session/ecommerce.thunks";
import { useEcommerce } from "@/store/session/useEcommerce";
import { translate } from "@/texts/translate";

/** How long a sheet leaves `navigateToScreen` in the store, so that every sheet reads it. */
const REQUEST_LASTS_MS = 100;

/** A sheet that isn't laid out yet ignores calls, so opening and closing are repeated. */
const RETRY_MS = 200;

const HIDDEN_WAITS_MS = 50;

/** `openModal` opens the sheet without changing `isVisible` in the store. */
export type EcommerceBottomSheetHandle = {
  openModal: () => void;
  closeModal: () => void;
  resetNavigation: () => void;
};

type Props = { ref?: Ref<EcommerceBottomSheetHandle> };

/**
 * Asks for the e-mail address to use in the online shop. `useEcommerce` opens and closes the sheet.
 */
export function EcommerceBottomSheet({ ref }: Props) {
  const sheet = useRef<BottomSheetHandle>(null);
  const isOpen = useRef(false);
  const retry = useRef<ReturnType<typeof setTimeout>>(undefined);
  const dispatch = useAppDispatch();
  const { isVisible, hideModal } = useEcommerce();
  const isFocused = useIsFocused();
  const isSendingMail = useAppSelector((state) => state.ecommerce.email.cooldown.isLoading);
  const navigation = useEcommerceNavigationContext();
  useRequestedScreen();

  const open = () => sheet.current?.snapToIndex(0);
  useImperativeHandle(ref, () => ({
    openModal: () => (isVisible ? open() : void setTimeout(open, HIDDEN_WAITS_MS)),
    closeModal: () => sheet.current?.close(),
    resetNavigation: () => navigation.resetNavigation(),
  }));

  useEffect(() => {
    // The stores' home stays mounted below the profile. Only the sheet of the screen in front
    // opens.
    if (isVisible && !isFocused) return;
    function raise() {
      if (isOpen.current) return;
      sheet.current?.snapToIndex(0);
      retry.current = setTimeout(raise, RETRY_MS);
    }
    function lower() {
      sheet.current?.close();
    }
    if (isVisible) raise();
    else {
      lower();
      retry.current = setTimeout(lower, RETRY_MS);
    }
    return () => clearTimeout(retry.current);
  }, [isVisible, isFocused]);

  useEffect(() => {
    if (isVisible && isFocused) dispatch(getEmails()).then(tellFailure);
  }, [isVisible, isFocused, dispatch]);

  function handleCloseBottomSheet() {
    hideModal();
    sheet.current?.close();
    dispatch(clearNavigateToScreen());
  }

  return (
    <BottomSheetModal
      ref={sheet}
      snapPoints={["75%"]}
      accessibilityLabel={translate("profileScreen.entries.ecommerceEmail")}
      titleTx={navigation.title}
      backButton={navigation.canGoBack}
      backAction={navigation.goBack}
      closeButton
      closeAction={handleCloseBottomSheet}
      enableContentPanningGesture={false}
      enableScroll={false}
      isLoading={isSendingMail}
      onStateChange={(index) => {
        isOpen.current = index >= 0;
      }}
      onClosing={() => clearTimeout(retry.current)}
      onClose={() => {
        navigation.executeOnCloseCallback();
        handleCloseBottomSheet();
      }}
    >
      <EcommerceBottomSheetNavigator />
    </BottomSheetModal>
  );
}

/** Shows the screen that `navigateToScreen` in the store asks for, also in a closed sheet. */
function useRequestedScreen() {
  const dispatch = useAppDispatch();
  const requested = useAppSelector((state) => state.ecommerce.navigateToScreen);
  const { stack, resetNavigation } = useEcommerceNavigationContext();

  const follow = useEffectEvent(() => {
    if (requested && stack.at(-1) !== requested) resetNavigation(requested);
  });
  useEffect(() => {
    if (!requested) return;
    follow();
    setTimeout(() => dispatch(clearNavigateToScreen()), REQUEST_LASTS_MS);
  }, [requested, dispatch]);
}
