import { Pressable, StyleSheet, View } from "react-native";
import { chosenState } from "@/components/base/chosenState";
import { Icon } from "@/components/base/Icon";
import { Text } from "@/components/base/Text";
import { NVLPromoTag } from "@/components/catalog/NVLPromoTag";
import { ownCardOf } from "@/components/catalog/ownCardOf";
import { isChoosable } from "@/screens/catalog/productDetail/benefits";
import type { ProductBenefit } from "@/services/catalog/types";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";
import { typography } from "@/theme/typography";

const { blue300, blueChipFilter, grey900 } = colors.palette;

type Props = {
  benefits: ProductBenefit[];
  selected: ProductBenefit | undefined;
  onSelect: (benefit: ProductBenefit) => void;
};

export function PromotionSelector({ benefits, selected, onSelect }: Props) {
  return (
    <View style={styles.block}>
      {benefits.length > 1 && !benefits.every(ownCardOf) && (
        <Text tx="pdp.titlePromo" style={styles.title} />
      )}
      <View style={styles.chips}>
        {benefits.map((benefit) => (
          <Benefit
            key={`${benefit.type} ${benefit.name}`}
            benefit={benefit}
            isChosen={benefit.type === selected?.type}
            onPress={() => onSelect(benefit)}
          />
        ))}
      </View>
    </View>
  );
}

type BenefitProps = { benefit: ProductBenefit; isChosen: boolean; onPress: () => void };

function Benefit({ benefit, isChosen, onPress }: BenefitProps) {
  const card = ownCardOf(benefit);
  if (card) return <NVLPromoTag type={card} text={benefit.name} />;
  if (!isChoosable(benefit)) return <Chip name={benefit.name} isChosen />;
  return (
    <Pressable
      {...chosenState(isChosen)}
      accessibilityRole="button"
      hitSlop={{ top: spacing.extraSmall, bottom: spacing.extraSmall }}
      onPress={onPress}
      style={styles.narrowed}
    >
      <Chip name={benefit.name} isChosen={isChosen} />
    </Pressable>
  );
}

function Chip({ name, isChosen }: { name: string; isChosen: boolean }) {
  return (
    <View style={[styles.chip, styles.narrowed, isChosen && styles.chosen]}>
      {isChosen && <Icon icon="check" size={spacing.mediumLarge} color={blue300} />}
      <Text text={name.toUpperCase()} style={styles.name} />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: spacing.extraSmall, paddingHorizontal: spacing.medium },
  title: typography.styles.BodyMBold("", grey900),
  chips: {
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "flex-start",
    gap: spacing.extraSmall,
  },
  narrowed: { maxWidth: "100%" },
  chip: {
    // The height of a chip with its check mark, so that a choice doesn't change the height.
    minHeight: 30,
    flexDirection: "row",
    alignItems: "center",
    gap: spacing.tiny,
    paddingHorizontal: spacing.extraSmall,
    paddingVertical: spacing.tiny,
    borderWidth: 1,
    borderColor: blue300,
    borderRadius: spacing.massive,
  },
  chosen: { backgroundColor: blueChipFilter },
  name: { ...typography.styles.bodyXsBold("", blue300), flexShrink: 1 },
});
