import { cloneElement, type ReactElement } from "react";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";

export const CTAOrientations = { horizontal: "horizontal", vertical: "vertical" } as const;

export type CTAOrientation = (typeof CTAOrientations)[keyof typeof CTAOrientations];

export type CallToAction = ReactElement<{ style?: StyleProp<ViewStyle> }>;

type Props = { actions: readonly CallToAction[]; orientation: CTAOrientation };

export function CallToActionBar({ actions, orientation }: Props) {
  const isRow = orientation === CTAOrientations.horizontal;
  return (
    <View style={[styles.bar, isRow ? styles.row : styles.column]}>
      {actions.map((action, index) =>
        cloneElement(action, {
          key: action.key ?? index,
          ...(isRow && { style: index < actions.length - 1 ? styles.share : styles.lastShare }),
        }),
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    width: "100%",
    padding: spacing.medium,
    borderTopWidth: 1,
    borderTopColor: colors.palette.grey150,
    backgroundColor: colors.palette.neutral100,
  },
  row: { flexDirection: "row", justifyContent: "space-between" },
  column: { alignItems: "center", gap: spacing.medium },
  share: { flex: 1, marginRight: spacing.medium },
  lastShare: { flex: 1, marginRight: 0 },
});
