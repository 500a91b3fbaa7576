import { useModal } from "@/components/kit/useModal";
import { Modal } from "@/components/nvl/modal/Modal";
import { Constants } from "@/config/constants/Constants";
import { Events } from "@/config/constants/Events";
import type { AppNavigation } from "@/routes/params";
import { useAppFeatures } from "@/store/core/useAppFeatures";
import { analyticsEvent } from "@/utils/analytics";
import { openLink } from "@/utils/openLink";

const { FEATURE_FLAGS, SECTION_OPTIONS, URI_REGISTER } = Constants;

export function useRegistration(navigation: AppNavigation) {
  const { showModal, hideModal } = useModal();
  const { isAppFeatureEnabled } = useAppFeatures();
  const hasChat = isAppFeatureEnabled(FEATURE_FLAGS.REGISTER_MODAL_FF, SECTION_OPTIONS.HOME);

  function scanIdentityCard() {
    hideModal();
    navigation.navigate("ChatBox", { _isFromRegistration: true });
  }

  function registerOnTheWeb() {
    openLink(URI_REGISTER);
    hideModal();
  }

  function register() {
    analyticsEvent(Events.REGISTER);
    if (!hasChat) {
      openLink(URI_REGISTER);
      return;
    }
    showModal(
      <Modal
        preset="registerChatBot"
        mainOnPress={scanIdentityCard}
        secondaryOnPress={registerOnTheWeb}
        onClose={hideModal}
      />,
    );
  }

  return { register, hasChat };
}
