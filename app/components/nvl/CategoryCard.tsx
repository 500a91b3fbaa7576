import type { ImageStyle } from "expo-image";
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { Text } from "@/components/base/Text";
import { AutoImageBackground, type BackgroundSource } from "@/components/nvl/AutoImageBackground";
import { phoneOS } from "@/platform/device";
import type { TextKey } from "@/texts/translate";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";

const isApple = phoneOS === "ios";

type Props = {
  source: BackgroundSource;
  text?: string;
  textSecondary?: string;
  tx?: TextKey;
  onPress?: () => void;
  borderRadius?: number;
  containerStyle?: StyleProp<ViewStyle>;
  imageStyle?: StyleProp<ImageStyle>;
};

export function CategoryCard({
  source,
  text,
  textSecondary,
  tx,
  onPress,
  borderRadius = isApple ? 15 : 8,
  containerStyle,
  imageStyle,
}: Props) {
  const banner = (
    <AutoImageBackground
      source={source}
      contentFit="cover"
      containerStyle={[styles.banner, containerStyle]}
      customStyle={[styles.picture, { borderRadius }]}
      imageStyle={imageStyle}
    >
      <View>
        {!!textSecondary && (
          <Text
            numberOfLines={1}
            size="sm"
            tx={tx}
            text={textSecondary}
            style={[styles.text, styles.upperText]}
          />
        )}
        <Text numberOfLines={2} size="md" weight="bold" tx={tx} text={text} style={styles.text} />
      </View>
    </AutoImageBackground>
  );
  if (!onPress) return banner;
  return (
    <Pressable
      accessibilityRole="button"
      onPress={onPress}
      style={({ pressed }) => pressed && styles.pressed}
    >
      {banner}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  banner: {
    width: "100%",
    aspectRatio: 2.8275862069,
    alignSelf: "center",
    justifyContent: "center",
  },
  pressed: { opacity: 0.7 },
  /** The colour shows while the picture loads, and if it fails to load. */
  picture: { backgroundColor: colors.palette.blue100 },
  text: {
    width: "50%",
    marginStart: isApple ? spacing.large : spacing.medium,
    color: colors.palette.neutral100,
  },
  upperText: { marginBottom: spacing.tiny },
});
