import { StyleSheet, View } from "react-native";
import { Text } from "@/components/base/Text";
import { CustomButton } from "@/components/kit/CustomButton";
import { CustomVModal } from "@/components/kit/CustomVModal";
import { useCustomVModal } from "@/components/kit/useCustomVModal";
import { useModal } from "@/components/kit/useModal";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";

const longText = "Un texto largo que no entra en una pantalla chica. ".repeat(30);

export function ModalHost() {
  const { showModal, hideModal } = useModal();
  const { showCustomVModal, hideCustomVModal } = useCustomVModal();

  function showSecond() {
    showModal(
      <CustomVModal
        titleText="El segundo diálogo"
        descriptionText="Tomó el lugar del primero."
        mainButtonText="Cerrar los dos"
        mainOnPress={hideModal}
        onClose={hideModal}
      />,
    );
  }

  return (
    <>
      <CustomButton
        title="Un diálogo y después otro"
        onPress={() =>
          showModal(
            <CustomVModal
              titleText="El primer diálogo"
              mainButtonText="Mostrar el segundo"
              mainOnPress={showSecond}
              onClose={hideModal}
            />,
          )
        }
      />
      <CustomButton
        title="Texto largo"
        onPress={() =>
          showModal(
            <CustomVModal
              titleText="Condiciones"
              descriptionText={longText}
              mainButtonText="Aceptar"
              mainOnPress={hideModal}
              onClose={hideModal}
            />,
          )
        }
      />
      <CustomButton
        title="Pantalla completa"
        onPress={() =>
          showModal(
            <View style={styles.page}>
              <Text preset="subheading">Ocupa toda la pantalla</Text>
              <CustomButton title="Volver" onPress={hideModal} />
            </View>,
            { style: { margin: 0 } },
          )
        }
      />
      <CustomButton
        title="No se cierra al tocar afuera"
        onPress={() =>
          showModal(
            <CustomVModal
              titleText="Elegí una opción"
              isXVisible={false}
              mainButtonText="Listo"
              mainOnPress={hideModal}
            />,
            { onBackdropPress: () => {} },
          )
        }
      />
      <CustomButton
        title="Eliminar la dirección"
        type="outlined"
        onPress={() =>
          showCustomVModal(
            <CustomVModal
              preset="deleteAddress"
              mainOnPress={hideCustomVModal}
              secondaryOnPress={hideCustomVModal}
              onClose={hideCustomVModal}
            />,
          )
        }
      />
      <CustomButton
        title="Entrega incompatible, con un solo botón"
        type="outlined"
        onPress={() =>
          showCustomVModal(
            <CustomVModal
              preset="deliveryIncompatibility"
              isXVisible={false}
              secondaryButtonText={null}
              mainOnPress={hideCustomVModal}
            />,
          )
        }
      />
    </>
  );
}

const styles = StyleSheet.create({
  page: {
    flex: 1,
    justifyContent: "space-between",
    padding: spacing.large,
    backgroundColor: colors.background,
  },
});
