import {
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from "react-native";
import { Icon, type IconName } from "@/components/base/Icon";
import { Text } from "@/components/base/Text";
import { getTagColor } from "@/components/nvl/cards/getTagColor";
import { MenuPicture } from "@/components/nvl/cards/MenuPicture";
import { translate } from "@/texts/translate";
import { colors } from "@/theme/colors";
import { horizontalScale, verticalScale } from "@/theme/scale";
import { spacing } from "@/theme/spacing";
import { typography } from "@/theme/typography";

const { grey100, grey200, grey400, lightBlue100, neutral100, neutral900 } = colors.palette;

type Props = {
  icon: IconName;
  iconStyle?: StyleProp<ImageStyle>;
  /** With "animated", the tile shows the animation that belongs to `icon`. */
  iconType?: string;
  color?: string;
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  onPress?: () => void;
  disabled?: boolean;
  /** Guests see disabled tiles as locked, and no tags. */
  isAuth?: boolean;
  tag?: boolean;
  tagName?: string;
  tagColor?: string;
  tagWrapperStyles?: StyleProp<ViewStyle>;
};

export function CustomIcon({
  title,
  titleStyle,
  containerStyle,
  onPress,
  disabled = false,
  isAuth = false,
  tag,
  tagName,
  tagColor,
  tagWrapperStyles,
  ...picture
}: Props) {
  const isLocked = disabled && !isAuth;
  return (
    <TouchableOpacity
      activeOpacity={0.7}
      accessibilityRole="button"
      accessibilityHint={isLocked ? translate("menuScreen.needsSignIn") : undefined}
      disabled={disabled}
      onPress={onPress}
      style={[styles.box, containerStyle]}
    >
      <View style={[styles.tile, isLocked && styles.lockedTile]}>
        {isLocked && <Icon icon="lock" size={15} color={grey400} containerStyle={styles.lock} />}
        {tag && isAuth && (
          <View style={[styles.tag, { backgroundColor: getTagColor(tagColor) }, tagWrapperStyles]}>
            <Text numberOfLines={1} style={styles.tagName}>
              {tagName}
            </Text>
          </View>
        )}
        <MenuPicture {...picture} isLocked={isLocked} isPlaying={!disabled} />
      </View>
      <Text style={[styles.title, isLocked && styles.lockedTitle, titleStyle]}>{title}</Text>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: "center", borderRadius: 6, backgroundColor: neutral100 },
  tile: {
    width: horizontalScale(80),
    height: verticalScale(88),
    minHeight: 82,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: 12,
    backgroundColor: lightBlue100,
  },
  lockedTile: { backgroundColor: grey100 },
  lock: { position: "absolute", top: 8, right: 5 },
  tag: {
    position: "absolute",
    top: 6,
    maxWidth: "90%",
    paddingHorizontal: spacing.extraSmall,
    borderRadius: spacing.extraSmall,
  },
  tagName: { fontSize: 10, lineHeight: 14, color: neutral100 },
  title: {
    width: horizontalScale(72),
    marginTop: spacing.tiny,
    fontFamily: typography.primary.regular,
    fontSize: 12,
    lineHeight: 16,
    textAlign: "center",
    color: neutral900,
  },
  lockedTitle: { color: grey200 },
});
