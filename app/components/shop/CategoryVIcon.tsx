import { StyleSheet, TouchableOpacity, View } from "react-native";
import { Icon } from "@/components/base/Icon";
import { Image } from "@/components/base/Image";
import { toIconName } from "@/components/base/iconRegistry";
import { Text } from "@/components/base/Text";
import { colors } from "@/theme/colors";
import { horizontalScale, verticalScale } from "@/theme/scale";
import { spacing } from "@/theme/spacing";
import { typography } from "@/theme/typography";

const { palette } = colors;

const TILE = horizontalScale(64);

/** The height has room for a name with two lines. */
export const CATEGORY_SIZE = { tile: TILE, width: horizontalScale(76), height: TILE + 36 };

const plainTints = { icon: palette.blue100, tile: palette.lightBlue300 };

const tints = new Map<string | number, typeof plainTints>([
  ["inf-ofertas", { icon: palette.coral100, tile: palette.lightCoral100 }],
  ["inf-electro", { icon: palette.purple600, tile: palette.lightPurple100 }],
  ["inf-bazar", { icon: palette.cyan100, tile: palette.lightCyan100 }],
  ["inf-almacen", { icon: palette.amber100, tile: palette.lightAmber100 }],
  ["inf-carnes", { icon: palette.oceanBlue100, tile: palette.lightBlue100 }],
]);

type Props = {
  /** An icon's name, a picture's URL, or a picture of the app (`require`). */
  icon: string | number;
  label: string;
  onPress?: () => void;
};

export function CategoryVIcon({ icon, label, onPress }: Props) {
  const tint = tints.get(icon) ?? plainTints;
  const isPicture = typeof icon === "number" || icon.startsWith("http");
  const content = (
    <>
      <View style={[styles.tile, { backgroundColor: tint.tile }]}>
        {isPicture ? (
          <Image source={icon} contentFit="contain" style={styles.picture} />
        ) : (
          <Icon icon={toIconName(icon)} size={48} color={tint.icon} />
        )}
      </View>
      <Text text={label} numberOfLines={2} style={styles.label} />
    </>
  );
  if (!onPress) return <View style={styles.column}>{content}</View>;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.7}
      onPress={onPress}
      style={styles.column}
    >
      {content}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  column: {
    width: CATEGORY_SIZE.width,
    height: CATEGORY_SIZE.height,
    alignItems: "center",
    gap: spacing.tiny,
  },
  tile: {
    width: TILE,
    height: TILE,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: spacing.small,
  },
  picture: { width: horizontalScale(32), height: verticalScale(32) },
  label: { ...typography.styles.bodyXsLight(), textAlign: "center" },
});
