import { StyleSheet, View } from "react-native";
import { Text } from "@/components/base/Text";
import { colors } from "@/theme/colors";
import { horizontalScale, verticalScale } from "@/theme/scale";
import { spacing } from "@/theme/spacing";

type Props = { title: string; subTitle?: string; validUntil: string; miNV?: boolean };

/** What a promotion is and until when it runs. */
export function Promotion({ title, subTitle, validUntil, miNV = false }: Props) {
  return (
    <View style={subTitle ? styles.withSubTitle : styles.withoutSubTitle}>
      <View style={[styles.header, { paddingLeft: horizontalScale(miNV ? 65 : 35) }]}>
        <Text
          numberOfLines={2}
          size="xxs"
          tx={miNV ? "promotionCard.typePromotion2" : "promotionCard.typePromotion"}
          style={[styles.text, styles.kind]}
        />
        <View style={styles.validity}>
          <Text
            size="xxs"
            tx="promotionCard.validUntil"
            txOptions={{ date: validUntil }}
            style={styles.text}
          />
        </View>
      </View>
      <View style={styles.titles}>
        <Text size="sm" weight="bold" text={title} style={styles.text} />
        {subTitle && <Text numberOfLines={1} size="sm" text={subTitle} style={styles.text} />}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  withSubTitle: { minHeight: 80 },
  withoutSubTitle: { minHeight: 58 },
  header: {
    minHeight: verticalScale(20),
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    gap: spacing.tiny,
    marginTop: spacing.tiny,
    paddingRight: spacing.extraSmall,
  },
  text: { color: colors.palette.neutral100 },
  kind: { flexShrink: 1 },
  validity: {
    paddingHorizontal: spacing.extraSmall,
    borderRadius: 100,
    backgroundColor: colors.palette.overlayLight25,
  },
  titles: { paddingHorizontal: spacing.medium, paddingVertical: spacing.tiny },
});
