import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { CardFrame } from "@/components/delivery/CardFrame";
import { TabTooltip } from "@/components/kit/TabTooltip";
import { useExplained } from "@/components/kit/useExplained";
import { spacing } from "@/theme/spacing";

export type LockableCardProps = {
  selected?: boolean;
  disabled?: boolean;
  /** Why the card is disabled. A press on the disabled card shows this text. */
  tooltipText?: string;
  tooltipTitle?: string;
  /** Called when the text opens below the card, so that the caller can scroll it into view. */
  onExplain?: () => void;
  onPress: () => void;
};

type Props = LockableCardProps & { style?: StyleProp<ViewStyle>; children: ReactNode };

export function LockableCard({
  disabled,
  tooltipText,
  tooltipTitle,
  onExplain,
  onPress,
  ...frame
}: Props) {
  const [isExplained, explain] = useExplained();

  function tellWhy() {
    explain(true);
    onExplain?.();
  }

  return (
    // React Native for Web ignores the `aria-disabled` of a `Pressable`, so the view around has it
    // too.
    <View aria-disabled={disabled} style={isExplained && styles.inFront}>
      <CardFrame
        {...frame}
        accessibilityHint={disabled ? tooltipText : undefined}
        aria-disabled={disabled}
        // A disabled card with a `tooltipText` still takes presses, which show the text.
        disabled={disabled && !tooltipText ? true : undefined}
        onPress={disabled ? tellWhy : onPress}
      />
      {isExplained && (
        <View style={styles.tooltip}>
          <TabTooltip title={tooltipTitle} description={tooltipText} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  inFront: { zIndex: 1 },
  tooltip: { position: "absolute", top: "100%", left: 0, right: 0, marginTop: -spacing.medium },
});
