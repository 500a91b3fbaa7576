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
import { type CustomVModalPreset, customVModalPresets } from "@/components/kit/customVModalPresets";
import { type CustomVModalValues, customVModalValues } from "@/components/kit/customVModalValues";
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
  ...own
}: CustomVModalProps) {
  const { width } = useWindowDimensions();
  const values = customVModalValues(own, preset && customVModalPresets[preset]);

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
      {values.image && (
        <Image source={values.image} style={[styles.image, imageStyle]} contentFit="contain" />
      )}
      {values.titleText && (
        <Text role="heading" style={styles.title}>
          {values.titleText}
        </Text>
      )}
      {values.descriptionText && <Text style={styles.description}>{values.descriptionText}</Text>}
      {ContentComponent && <ContentComponent />}
      {values.mainButtonText && (
        <CustomButton
          title={values.mainButtonText}
          type={values.mainButtonType}
          onPress={mainOnPress}
          style={styles.button}
        />
      )}
      {values.secondaryButtonText ? (
        <CustomButton
          title={values.secondaryButtonText}
          type={values.secondaryButtonType}
          onPress={secondaryOnPress}
          style={styles.button}
        />
      ) : null}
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
