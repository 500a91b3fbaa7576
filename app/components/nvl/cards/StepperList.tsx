import { StyleSheet, View } from "react-native";
import {
  StepperCard,
  type StepperCardStyles,
  type StepperItem,
} from "@/components/nvl/cards/StepperCard";
import { spacing } from "@/theme/spacing";

type Props = StepperCardStyles & { items: readonly StepperItem[] };

export function StepperList({ items, ...cardStyles }: Props) {
  return (
    <View style={styles.list}>
      {items.map((item, index) => (
        <StepperCard key={item.title} item={item} index={index} {...cardStyles} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ list: { gap: spacing.large, marginBottom: spacing.medium } });
