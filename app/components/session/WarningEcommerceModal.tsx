import { StyleSheet } from "react-native";
import { Text } from "@/components/base/Text";

export function WarningEcommerceModal() {
  return (
    <>
      <Text
        accessibilityRole="header"
        tx="modal.warningEcommerce.title"
        weight="bold"
        style={styles.text}
      />
      <Text tx="modal.warningEcommerce.subtitle" size="xs" style={styles.text} />
    </>
  );
}

const styles = StyleSheet.create({ text: { textAlign: "center" } });
