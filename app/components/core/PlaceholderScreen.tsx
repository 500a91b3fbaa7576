import { StyleSheet } from "react-native";
import { Text } from "@/components/base/Text";
import { NVLHeaderWrapper } from "@/components/nvl/header/NVLHeaderWrapper";
import { goBack } from "@/navigation/ref";
import { spacing } from "@/theme/spacing";

/** Stands in for a screen that is still to be built, so that its route can be visited. */
export function PlaceholderScreen({ name }: { name: string }) {
  return (
    <NVLHeaderWrapper title={name} leftIcon="caretLeft" onLeftPress={goBack}>
      <Text tx="common.soon" style={styles.text} />
    </NVLHeaderWrapper>
  );
}

const styles = StyleSheet.create({
  text: { padding: spacing.extraLarge, textAlign: "center" },
});
