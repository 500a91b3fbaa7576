import { StyleSheet, View } from "react-native";
import { Image } from "@/components/base/Image";
import { Text } from "@/components/base/Text";
import type { TextKey } from "@/texts/translate";
import { colors } from "@/theme/colors";
import { verticalScale } from "@/theme/scale";
import { spacing } from "@/theme/spacing";

export type InfoImageCardProps = { imageSource: number; titleTx: TextKey; descriptionTx: TextKey };

export function InfoImageCard({ imageSource, titleTx, descriptionTx }: InfoImageCardProps) {
  return (
    <View style={styles.card}>
      <Image source={imageSource} contentFit="contain" style={styles.picture} />
      <Text size="xl" weight="medium" tx={titleTx} style={styles.title} />
      <Text size="xs" tx={descriptionTx} style={styles.description} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { flexGrow: 1, alignItems: "center", justifyContent: "center" },
  picture: { width: verticalScale(140), height: verticalScale(140) },
  title: {
    marginTop: spacing.extraLarge,
    fontSize: 22,
    textAlign: "center",
    color: colors.palette.blue100,
  },
  description: { marginTop: spacing.large, textAlign: "center", color: colors.palette.grey900 },
});
