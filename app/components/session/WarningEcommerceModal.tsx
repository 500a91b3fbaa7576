import { StyleSheet } from "react-native";
import { Text } from "@/components/base/Text";
import { useDialogName } from "@/components/kit/useDialogName";
import { translate } from "@/texts/translate";

export function WarningEcommerceModal() {
  useDialogName(translate("modal.warningEcommerce.title"));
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
