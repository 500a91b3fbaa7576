import type { ReactNode } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { CardFrame } from "@/components/delivery/CardFrame";
import { TabTooltip } from "@/components/kit/TabTooltip";
import { useExplained } from "@/components/kit/useExplained";
import { spacing } from "@/theme/spacing";

export type LockableCardProps = {
  selected?: boolean;
  disabled?: boolean;
  /** Why the card is disabled; a press on it shows this. */
  tooltipText?: string;
  tooltipTitle?: string;
  /** Called as the tooltip shows, which lies below the card. */
  onExplain?: () => void;
  onPress: () => void;
};

type Props = LockableCardProps & { style?: StyleProp<ViewStyle>; children: ReactNode };

/** A card that may be disabled, and then says why. */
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
    // React Native for Web drops `aria-disabled` from what takes presses; there it holds from here down.
    <View aria-disabled={disabled} style={isExplained && styles.inFront}>
      <CardFrame
        {...frame}
        accessibilityHint={disabled ? tooltipText : undefined}
        aria-disabled={disabled}
        // A locked card that can say why still takes presses, though screen readers call it locked.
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
