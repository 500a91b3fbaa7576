import { Button } from "@/components/base/Button";
import { Text } from "@/components/base/Text";
import { keysOf } from "@/components/gallery/keysOf";
import { useModal } from "@/components/kit/useModal";
import { Modal, type ModalProps } from "@/components/nvl/modal/Modal";
import { modalPresets } from "@/components/nvl/modal/presets";

const LONG =
  "Un texto muy largo, de los que a veces llegan del servidor, que ocupa varios renglones y que igual se tiene que poder leer entero en un teléfono chico. ";

const filledIn: Record<string, ModalProps> = {
  deleteShopMemberFromList: {
    preset: "deleteShopMemberFromList",
    secondaryText: "Vas a borrar a Juana Pérez",
  },
};

const others: Record<string, ModalProps> = {
  "Textos largos": {
    preset: "ecommerceDisabled",
    mainText: LONG,
    secondaryText: LONG.repeat(4),
    tertiaryText: LONG,
    mainButtonText: "Un botón con un texto que no entra en un solo renglón",
    secondaryButtonText: "Otro botón con un texto que tampoco entra en un renglón",
  },
  "Con contenido y sin cruz": {
    preset: "promotion",
    isXVisible: false,
    ContentComponent: () => <Text text="El detalle de la promoción" />,
  },
  "Sin nada": {},
};

const presets: Record<string, ModalProps> = Object.fromEntries(
  keysOf(modalPresets).map((preset) => [preset, { preset }]),
);

export function Dialogs() {
  const { showModal, hideModal } = useModal();
  return Object.entries({ ...presets, ...filledIn, ...others }).map(([name, props]) => (
    <Button
      key={name}
      text={name}
      onPress={() =>
        showModal(
          <Modal
            {...props}
            mainOnPress={hideModal}
            secondaryOnPress={hideModal}
            onClose={hideModal}
          />,
        )
      }
    />
  ));
}
