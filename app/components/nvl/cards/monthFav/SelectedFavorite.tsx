import { Image } from "expo-image";
import { StyleSheet, View } from "react-native";
import { Icon } from "@/components/base/Icon";
import { Text } from "@/components/base/Text";
import { BenefitPill } from "@/components/nvl/cards/monthFav/BenefitPill";
import { FavoriteBar } from "@/components/nvl/cards/monthFav/FavoriteBar";
import type { WeeklyFavorite } from "@/components/nvl/cards/monthFav/types";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";
import { formatDate } from "@/utils/dates";

const { blue100, neutral100, overlayLight25, red100, red200 } = colors.palette;

/** The chosen favourite, in force or expired. */
export function SelectedFavorite({
  title,
  description,
  isValid = false,
  expirationDate,
  category,
  onCardPress,
}: WeeklyFavorite) {
  const date = formatDate(expirationDate, "dd/MM/yy");
  const faded = !isValid && styles.faded;
  return (
    <View style={styles.card}>
      <Icon icon="bgSelectedFavoriteStars" containerStyle={styles.decoration} />
      <View style={styles.upper}>
        {!category && (
          <Image
            source={require("@/assets/images/category-perfume.svg")}
            contentFit="contain"
            style={[styles.picture, faded]}
          />
        )}
        <View style={styles.texts}>
          <View style={[styles.favorite, faded]}>
            <BenefitPill benefit={description} size="sm" />
            <Text text={title} size="sm" weight="bold" numberOfLines={2} style={styles.title} />
          </View>
          {date !== "" && (
            <View style={[styles.expiry, !isValid && styles.expired]}>
              <Text
                tx={isValid ? "monthFav.expirationNoExpired" : "monthFav.expirationExpired"}
                txOptions={{ expirationDate: date }}
                size="xxs"
                style={{ color: isValid ? neutral100 : red200 }}
              />
              {!isValid && <Icon icon="warning" size={16} color={red100} />}
            </View>
          )}
        </View>
      </View>
      <FavoriteBar isValid={isValid} onPress={onCardPress} />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    minHeight: 142,
    justifyContent: "space-between",
    overflow: "hidden",
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    borderBottomLeftRadius: 24,
    borderBottomRightRadius: 24,
    backgroundColor: blue100,
  },
  decoration: { position: "absolute", top: 0, right: 0 },
  upper: {
    flexDirection: "row",
    alignItems: "center",
    gap: spacing.small,
    paddingVertical: spacing.extraSmall,
    paddingHorizontal: spacing.medium,
  },
  picture: { width: 70, height: 70 },
  texts: { flex: 1, alignItems: "flex-start", gap: spacing.extraSmall },
  favorite: {
    width: "100%",
    flexDirection: "row",
    flexWrap: "wrap",
    alignItems: "center",
    columnGap: spacing.extraSmall,
    rowGap: spacing.tiny,
  },
  faded: { opacity: 0.5 },
  /** Moves under a long benefit that leaves it less than this. */
  title: { flexGrow: 1, flexShrink: 1, flexBasis: 90, color: neutral100 },
  expiry: {
    flexDirection: "row",
    alignItems: "center",
    gap: spacing.tiny,
    paddingVertical: spacing.micro,
    paddingHorizontal: spacing.extraSmall,
    borderRadius: 12,
    backgroundColor: overlayLight25,
  },
  expired: { backgroundColor: neutral100 },
});
