import { Image, type ImageStyle } from "expo-image";
import type { ComponentType } from "react";
import {
  Pressable,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from "react-native";
import { Icon } from "@/components/base/Icon";
import { Text } from "@/components/base/Text";
import { CustomButton } from "@/components/kit/CustomButton";
import {
  type CustomVModalPreset,
  type CustomVModalValues,
  customVModalPresets,
} from "@/components/kit/customVModalPresets";
import { translate } from "@/texts/translate";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";
import { typography } from "@/theme/typography";

const { blue100, grey700, neutral100 } = colors.palette;

export type CustomVModalProps = CustomVModalValues & {
  /** Fills what the other properties leave open. */
  preset?: CustomVModalPreset;
  mainOnPress?: () => void;
  secondaryOnPress?: () => void;
  onClose?: () => void;
  ContentComponent?: ComponentType;
  isXVisible?: boolean;
  imageStyle?: StyleProp<ImageStyle>;
  modalContainerStyle?: StyleProp<ViewStyle>;
};

/** The card of a second-generation dialog. Its texts are translated by the caller. */
export function CustomVModal({
  preset,
  mainOnPress,
  secondaryOnPress,
  onClose,
  ContentComponent,
  isXVisible = true,
  imageStyle,
  modalContainerStyle,
  ...given
}: CustomVModalProps) {
  const { width } = useWindowDimensions();
  const fallback: CustomVModalValues = preset ? customVModalPresets[preset] : {};
  const image = given.image || fallback.image;
  const title = given.titleText || fallback.titleText;
  const description = given.descriptionText || fallback.descriptionText;
  const mainText = given.mainButtonText || fallback.mainButtonText;
  // Null and the empty text hide the button.
  const secondaryText =
    given.secondaryButtonText === undefined
      ? fallback.secondaryButtonText
      : given.secondaryButtonText;

  return (
    <View style={[styles.card, { width: width * 0.85 }, modalContainerStyle]}>
      {isXVisible && (
        <Pressable
          accessibilityLabel={translate("pdp.closeText")}
          accessibilityRole="button"
          hitSlop={spacing.small}
          onPress={onClose}
          style={styles.close}
        >
          <Icon icon="x" color={blue100} size={24} />
        </Pressable>
      )}
      {image && <Image source={image} style={[styles.image, imageStyle]} contentFit="contain" />}
      {title && (
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
      )}
      {description && <Text style={styles.description}>{description}</Text>}
      {ContentComponent && <ContentComponent />}
      {mainText && (
        <CustomButton
          title={mainText}
          type={given.mainButtonType || fallback.mainButtonType}
          onPress={mainOnPress}
          style={styles.button}
        />
      )}
      {secondaryText && (
        <CustomButton
          title={secondaryText}
          type={given.secondaryButtonType || fallback.secondaryButtonType}
          onPress={secondaryOnPress}
          style={styles.button}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    alignSelf: "center",
    alignItems: "center",
    marginVertical: spacing.large,
    padding: spacing.medium,
    borderRadius: spacing.extraSmall,
    backgroundColor: neutral100,
  },
  close: { alignSelf: "flex-end" },
  image: { width: 120, height: 120 },
  title: {
    ...typography.styles.BodyMBold("", blue100),
    marginTop: spacing.medium,
    textAlign: "center",
  },
  description: {
    ...typography.styles.n("", grey700),
    marginVertical: spacing.medium,
    textAlign: "center",
  },
  button: { width: "95%", marginTop: spacing.medium },
});
