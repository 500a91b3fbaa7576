import type { ImageProps } from "expo-image";
import {
  type StyleProp,
  StyleSheet,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from "react-native";
import { Image } from "@/components/base/Image";
import { Text } from "@/components/base/Text";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";
import { typography } from "@/theme/typography";

type Props = {
  title: string;
  /** Despite its name, the icon stands after the title. */
  LeftIcon?: ImageProps["source"];
  actionLabel?: string;
  onActionPress?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  actionTitleStyle?: StyleProp<TextStyle>;
};

export function CustomVSectionHeader({
  title,
  LeftIcon,
  actionLabel,
  onActionPress,
  containerStyle,
  actionTitleStyle,
}: Props) {
  return (
    <View style={[styles.row, containerStyle]}>
      <Text role="heading" aria-level={2} numberOfLines={1} text={title} style={styles.title} />
      {!!LeftIcon && <Image source={LeftIcon} contentFit="contain" style={styles.icon} />}
      {!!actionLabel && onActionPress && (
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel={`${actionLabel}: ${title}`}
          activeOpacity={0.7}
          hitSlop={spacing.small}
          onPress={onActionPress}
          style={styles.action}
        >
          <Text text={actionLabel} style={[styles.actionTitle, actionTitleStyle]} />
        </TouchableOpacity>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: spacing.tiny },
  title: { ...typography.styles.bodySBold(), flexShrink: 1 },
  icon: { width: 20, height: 20, marginLeft: spacing.small },
  action: { marginLeft: "auto" },
  actionTitle: typography.styles.bodyXsBold("", colors.palette.blue100),
});
