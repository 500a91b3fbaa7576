import { type ComponentProps, useState } from "react";
import { StyleSheet, View } from "react-native";
import { Button } from "@/components/base/Button";
import { InfoFloatingModal } from "@/components/base/InfoFloatingModal";
import { Text } from "@/components/base/Text";
import { spacing } from "@/theme/spacing";

type Notice = Omit<ComponentProps<typeof InfoFloatingModal>, "visible" | "onClose">;

const notices: Record<string, Notice> = {
  Información: {
    title: "Separamos tu carrito",
    description: "Algunos productos los entrega otro vendedor.",
  },
  Error: {
    type: "error",
    title: "Algo falló",
    description: "Podés volver a intentarlo.",
  },
  "Título chico con ícono": {
    smallTitle: true,
    primaryIcon: true,
    title: "Sumá 2 unidades más para acceder a la promo",
  },
  "Sobre una barra, 10 segundos": {
    type: "error",
    primaryIcon: true,
    title: "No se pudo eliminar el producto del carrito",
    description: "Intentá nuevamente en unos minutos o revisá tu conexión.",
    offsetBottom: 72,
    delayAutoDismiss: 10_000,
  },
  "Sin texto": {},
};

export function FloatingNotice() {
  const [shown, setShown] = useState<string>();
  const [closings, setClosings] = useState(0);
  return (
    <View style={styles.page}>
      {Object.keys(notices).map((name) => (
        <Button key={name} text={name} onPress={() => setShown(name)} />
      ))}
      <Text size="xs">Cerrados: {closings}</Text>
      <InfoFloatingModal
        {...(shown && notices[shown])}
        visible={shown !== undefined}
        onClose={() => {
          setShown(undefined);
          setClosings(closings + 1);
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flexGrow: 1, gap: spacing.medium } });
