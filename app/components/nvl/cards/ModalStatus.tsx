import type { ImageProps, ImageStyle } from "expo-image";
import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { Image } from "@/components/base/Image";
import { Text } from "@/components/base/Text";
import { NVLButton } from "@/components/nvl/NVLButton";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";
import { typography } from "@/theme/typography";

const errorPicture = require("@/assets/images/ErrorEmptyState.svg");

type Props = {
  preset: "listError" | "productNotFound" | "couponNotFound";
  /** Must also close the dialog: the card doesn't close it. */
  onButtonPress?: () => void;
  image?: ImageProps["source"];
  imageStyle?: StyleProp<ImageStyle>;
  containerStyle?: StyleProp<ViewStyle>;
};

export function ModalStatus({
  preset,
  onButtonPress,
  image = errorPicture,
  imageStyle,
  containerStyle,
}: Props) {
  return (
    <View style={[styles.card, containerStyle]}>
      <Image source={image} contentFit="contain" style={[styles.image, imageStyle]} />
      <Text numberOfLines={4} tx={`pricedList.modalStatus.${preset}.title`} style={styles.title} />
      <NVLButton
        tx={`pricedList.modalStatus.${preset}.button`}
        onPress={onButtonPress}
        style={styles.button}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    width: "85%",
    alignSelf: "center",
    alignItems: "center",
    gap: spacing.medium,
    paddingVertical: spacing.medium,
    borderRadius: spacing.extraSmall,
    backgroundColor: colors.palette.neutral100,
  },
  image: { width: "100%", height: 240 },
  title: {
    width: "90%",
    fontFamily: typography.primary.bold,
    fontSize: 16,
    textAlign: "center",
    color: colors.palette.blue100,
  },
  button: { width: "95%" },
});
