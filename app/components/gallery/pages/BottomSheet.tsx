import { useState } from "react";
import { ScrollView, StyleSheet, TextInput, useWindowDimensions, View } from "react-native";
import { Text } from "@/components/base/Text";
import { keysOf } from "@/components/gallery/keysOf";
import { BottomSheetModal } from "@/components/kit/BottomSheetModal";
import { CustomButton } from "@/components/kit/CustomButton";
import { CustomVModal } from "@/components/kit/CustomVModal";
import { useModal } from "@/components/kit/useModal";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";

/** The height of the header that the gallery adds to each page. */
const ABOVE = 49;

const examples = {
  short: "Corto, con dos botones",
  long: "Largo, con un botón",
  fields: "Con un campo y cruz",
  growing: "Que crece",
  fixed: "Que solo cierra su botón",
  plain: "Sin pie",
};

type Example = keyof typeof examples;

export function BottomSheet() {
  const { height } = useWindowDimensions();
  const { showModal, hideModal } = useModal();
  const [open, setOpen] = useState<Example | null>(null);
  const [lines, setLines] = useState(1);
  const close = () => setOpen(null);

  return (
    <View style={[styles.screen, { height: height - ABOVE }]}>
      <ScrollView contentContainerStyle={styles.buttons}>
        {keysOf(examples).map((name) => (
          <CustomButton key={name} title={examples[name]} onPress={() => setOpen(name)} />
        ))}
      </ScrollView>
      <BottomSheetModal
        visible={open === "short"}
        onClose={close}
        title="¿Querés repetir tu última compra?"
        subtitle="Vamos a agregar los productos a tu carrito."
        buttons={[
          { title: "Cancelar", type: "outlined", onPress: close },
          { title: "Repetir compra", onPress: close },
        ]}
      />
      <BottomSheetModal
        visible={open === "long"}
        onClose={close}
        title="Contenido legal"
        buttons={[{ title: "Entendido", onPress: close }]}
      >
        {Array.from({ length: 40 }, (_, index) => `Renglón ${index + 1}`).map((line) => (
          <Text key={line}>{line}</Text>
        ))}
      </BottomSheetModal>
      <BottomSheetModal
        visible={open === "fields"}
        onClose={close}
        title="Descuento de empleado"
        closeButtonOnHeader
        buttons={[{ title: "Consultar saldo", disabled: true }]}
      >
        <TextInput aria-label="N° de Token" placeholder="Ingresar número" style={styles.field} />
      </BottomSheetModal>
      <BottomSheetModal
        visible={open === "growing"}
        onClose={close}
        title="Tus preferencias"
        buttons={[{ title: "Agregar un renglón", onPress: () => setLines(lines + 1) }]}
      >
        {Array.from({ length: lines }, (_, index) => `Preferencia ${index + 1}`).map((line) => (
          <Text key={line}>{line}</Text>
        ))}
      </BottomSheetModal>
      <BottomSheetModal
        visible={open === "fixed"}
        dismissible={false}
        title="¡Bienvenido a la compra online!"
        footerBottomInset={30}
        buttons={[{ title: "Comenzar", onPress: close }]}
      />
      <BottomSheetModal visible={open === "plain"} onClose={close} showFooter={false}>
        <Text>Se cierra al deslizarlo hacia abajo o al tocar afuera.</Text>
        <CustomButton
          title="Abrir un diálogo"
          type="textOnly"
          onPress={() =>
            showModal(<CustomVModal titleText="Encima del panel" onClose={hideModal} />)
          }
        />
      </BottomSheetModal>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { margin: -spacing.medium },
  buttons: { padding: spacing.medium, gap: spacing.medium },
  field: {
    height: spacing.huge,
    paddingHorizontal: spacing.small,
    borderWidth: 1,
    borderColor: colors.border,
    borderRadius: spacing.extraSmall,
    fontSize: 16,
  },
});
