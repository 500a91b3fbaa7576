import { useModal } from "@/components/kit/useModal";
import { Modal } from "@/components/nvl/modal/Modal";
import { Constants } from "@/config/constants/Constants";
import { navigate } from "@/routes/ref";
import type { ProfileKey } from "@/store/account/useUser";
import { useEcommerce } from "@/store/session/useEcommerce";
import type { TextKey } from "@/texts/translate";
import { openOutside } from "@/utils/openLink";

const { URI_EMAIL, URI_HOME_NVL, URI_PROFILE } = Constants;

const LABELS: Record<ProfileKey, TextKey> = {
  dni: "profileScreen.entries.dni",
  nombre: "profileScreen.entries.firstName",
  apellido: "profileScreen.entries.lastName",
  email: "profileScreen.entries.email",
  ecomm_email: "profileScreen.entries.ecommerceEmail",
  telefono: "profileScreen.entries.phone",
  direccion: "profileScreen.entries.address",
  password: "profileScreen.entries.password",
};

export function useProfile() {
  const { showModal, hideModal } = useModal();
  const { showModal: showEmailSheet } = useEcommerce();

  function handleModal(
    url: string = URI_HOME_NVL,
    preset: "leaveApp" | "email" | "phone" | "password" = "leaveApp",
  ) {
    showModal(
      <Modal
        preset={preset}
        mainOnPress={() => openOutside(url)}
        secondaryOnPress={hideModal}
        onClose={hideModal}
      />,
    );
  }

  function handleOnPressLabel(key: ProfileKey) {
    if (key === "ecomm_email") showEmailSheet("profile");
    else if (key === "email") handleModal(URI_EMAIL, "email");
    else if (key === "telefono") handleModal(URI_PROFILE, "phone");
    else if (key === "password") handleModal(URI_PROFILE, "password");
  }

  return {
    getEntryText: (key: ProfileKey) => LABELS[key],
    handleOnPressLabel,
    handleOnDelete: () => navigate("DeleteAccountScreen"),
  };
}
