import { useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { Icon } from "@/components/base/Icon";
import { Text } from "@/components/base/Text";
import {
  SpecificationComponent,
  type Specifications,
} from "@/components/catalog/SpecificationComponent";
import type { Product } from "@/services/catalog/types";
import type { TextKey } from "@/texts/translate";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";
import { typography } from "@/theme/typography";

const { blue100, grey200, grey900 } = colors.palette;

type Props = { product: Product; onReturnPolicy: () => void };

export function InformationRows({ product, onReturnPolicy }: Props) {
  const { description, technicalSpecs, showTechnicalSpecs } = product;
  const rows = Object.entries(technicalSpecs).map(([label, text]) => ({ label, text }));
  return (
    <View>
      {!!description && (
        <SpecificationToggle
          title="plp.description"
          content={{ contentType: "text", specifications: description }}
        />
      )}
      {showTechnicalSpecs && (
        <SpecificationToggle
          title="pdp.techSpecsTriggerTitle"
          content={{ contentType: "table", specifications: rows }}
        />
      )}
      <ReturnPolicyToggle onPress={onReturnPolicy} />
    </View>
  );
}

function SpecificationToggle({ title, content }: { title: TextKey; content: Specifications }) {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <Pressable
        accessibilityRole="button"
        aria-expanded={isOpen}
        onPress={() => setIsOpen(!isOpen)}
        style={styles.row}
      >
        <Text tx={title} style={styles.title} />
        <Icon icon={isOpen ? "caretUp" : "caretDown"} color={blue100} />
      </Pressable>
      {isOpen && <SpecificationComponent {...content} />}
    </>
  );
}

function ReturnPolicyToggle({ onPress }: { onPress: () => void }) {
  return (
    <Pressable accessibilityRole="button" onPress={onPress} style={styles.row}>
      <Text tx="pdp.returnPolicyTriggerTitle" style={styles.policy} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: spacing.hugeXxl,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    marginHorizontal: spacing.medium,
    borderTopWidth: 1,
    borderColor: grey200,
  },
  title: typography.styles.BodyMBold("", grey900),
  policy: typography.styles.bodySBold("", blue100),
});
