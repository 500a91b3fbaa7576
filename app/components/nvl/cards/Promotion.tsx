import { StyleSheet, View } from "react-native";
import { Text } from "@/components/base/Text";
import { colors } from "@/theme/colors";
import { horizontalScale, verticalScale } from "@/theme/scale";
import { spacing } from "@/theme/spacing";

/** Keeps the texts clear of `PromotionIconType`, whose badge reaches beyond `start`. */
const BADGE_GAP = spacing.mediumSmall;

type Props = { title: string; subTitle?: string; validUntil: string; miNV?: boolean };

export function Promotion({ title, subTitle, validUntil, miNV = false }: Props) {
  const start = horizontalScale(miNV ? 65 : 35);
  return (
    <View style={subTitle ? styles.withSubTitle : styles.withoutSubTitle}>
      <View style={[styles.header, { paddingLeft: start }]}>
        <Text
          numberOfLines={2}
          size="xxs"
          tx={miNV ? "promotionCard.typePromotion2" : "promotionCard.typePromotion"}
          style={[styles.text, styles.kind]}
        />
        {validUntil !== "" && (
          <View style={styles.validity}>
            <Text
              tx="promotionCard.validUntil"
              txOptions={{ date: validUntil }}
              style={[styles.text, styles.date]}
            />
          </View>
        )}
      </View>
      <View style={[styles.titles, miNV && { paddingLeft: start + BADGE_GAP }]}>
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
    gap: spacing.micro,
    marginTop: spacing.tiny,
    paddingRight: spacing.extraSmall,
  },
  text: { color: colors.palette.neutral100 },
  kind: { flexShrink: 1, marginLeft: BADGE_GAP },
  validity: {
    paddingHorizontal: 6,
    borderRadius: 100,
    backgroundColor: colors.palette.overlayLight25,
  },
  date: { fontSize: 10, lineHeight: 18 },
  titles: { paddingHorizontal: spacing.medium, paddingVertical: spacing.tiny },
});
