import type { ImageStyle } from "expo-image";
import { type StyleProp, StyleSheet, type TextStyle, View } from "react-native";
import { AutoImage, type AutoImageProps } from "@/components/base/AutoImage";
import { Text } from "@/components/base/Text";
import { StepperCardLink } from "@/components/nvl/cards/StepperCardLink";
import { StyledText } from "@/components/nvl/StyledText";
import { colors } from "@/theme/colors";
import { horizontalScale, verticalScale } from "@/theme/scale";
import { spacing } from "@/theme/spacing";

const { blue100, grey200, grey700, grey900 } = colors.palette;

export type StepperItem = {
  title: string;
  /** Words between "<custom>" and "</custom>" are marked by a style of their own. */
  description: string;
  image: AutoImageProps["source"];
  tipText?: string;
};

export type StepperCardStyles = {
  imageStyles?: StyleProp<ImageStyle>;
  /** Style of the description's marked words. */
  customStyleDescription?: StyleProp<TextStyle>;
  /** Style of the description's other words. */
  customStyleDescriptionText?: StyleProp<TextStyle>;
};

type Props = StepperCardStyles & { item: StepperItem; index: number };

export function StepperCard({
  item,
  index,
  imageStyles,
  customStyleDescription,
  customStyleDescriptionText,
}: Props) {
  return (
    <View style={styles.card}>
      <StepperCardLink index={index} labelTipText={item.tipText} />
      <View style={styles.pictureCell}>
        <AutoImage
          source={item.image}
          contentFit="contain"
          customStyle={[styles.picture, imageStyles]}
        />
      </View>
      <View style={styles.texts}>
        <Text text={item.title} size="xs" weight="medium" style={styles.title} />
        <StyledText
          text={item.description}
          containerStyle={styles.description}
          style={[styles.description, customStyleDescriptionText]}
          customStyle={[styles.description, styles.marked, customStyleDescription]}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: "row",
    borderWidth: 1,
    borderColor: grey200,
    borderRadius: spacing.extraSmall,
  },
  pictureCell: { justifyContent: "center", borderRightWidth: 1, borderColor: grey200 },
  picture: { width: horizontalScale(80), height: verticalScale(112), maxHeight: "100%" },
  texts: { flex: 1, justifyContent: "center", gap: spacing.tiny, padding: spacing.small },
  title: { color: grey900 },
  description: { fontSize: 14, lineHeight: 16.8, color: grey700 },
  marked: { color: blue100 },
});
