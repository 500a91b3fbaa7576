import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { EmptyState } from "@/components/base/EmptyState";
import { emptyStatePresets } from "@/components/base/emptyStatePresets";
import { Text } from "@/components/base/Text";
import { keysOf } from "@/components/gallery/keysOf";
import { colors } from "@/theme/colors";

const overridden = [
  { heading: "No pudimos cargar la lista", content: "" },
  { button: "Reintentar", customContent: <Text text="Contenido propio" /> },
  { secondaryButton: "Solo el segundo botón" },
] as const;

export function EmptyStates() {
  const [presses, setPresses] = useState("");
  return (
    <>
      <Text text={`Último botón: ${presses}`} />
      {overridden.map((parts, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the list never changes
        <EmptyState key={index} preset="error" {...parts} style={styles.example} />
      ))}
      {keysOf(emptyStatePresets).map((preset) => (
        <View key={preset}>
          <Text size="xs" text={preset} />
          <EmptyState
            preset={preset}
            buttonOnPress={() => setPresses("primero")}
            secondaryButtonOnPress={() => setPresses("segundo")}
            style={styles.example}
          />
        </View>
      ))}
    </>
  );
}

const styles = StyleSheet.create({
  example: { paddingVertical: 16, borderBottomWidth: 1, borderColor: colors.separator },
});
