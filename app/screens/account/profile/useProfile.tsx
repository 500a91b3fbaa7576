import { useModal } from "@/components/kit/useModal";
import { Modal } from "@/components/nvl/modal/Modal";
import { Constants } from "@/config/constants/Constants";
import { type FieldChange, profileFields } from "@/screens/account/profile/profileFields";
import { useAppSelector } from "@/store/hooks";
import { useEcommerce } from "@/store/session/useEcommerce";
import { openOutside } from "@/utils/openLink";

export function useProfile() {
  const { showModal, hideModal } = useModal();
  const { showModal: showEmailSheet } = useEcommerce();
  const user = useAppSelector((state) => state.user.user);
  const emails = useAppSelector(({ ecommerce }) => ecommerce.email.emails);
  const selectedEmail = useAppSelector(({ ecommerce }) => ecommerce.email.selectedEmail);
  const knownEmails = [...emails, selectedEmail].flatMap((entry) => entry?.email ?? []);

  function changeField(change: FieldChange) {
    if (change === "sheet") return void showEmailSheet("profile");
    const page = change === "email" ? Constants.URI_EMAIL : Constants.URI_PROFILE;
    showModal(
      <Modal
        preset={change}
        mainOnPress={() => openOutside(page)}
        secondaryOnPress={hideModal}
        onClose={hideModal}
      />,
    );
  }

  return { user, fields: user ? profileFields(user, knownEmails) : [], changeField };
}
