import { StyleSheet, View } from "react-native";
import { Skeleton } from "@/components/nvl/Skeleton";
import { cardStyles } from "@/screens/lists/main/cardStyles";
import { translate } from "@/texts/translate";
import { spacing } from "@/theme/spacing";

export function SkeletonShopListCardOptions({ numberCards }: { numberCards: number }) {
  return (
    <View
      accessible
      role="progressbar"
      aria-label={translate("components.loading")}
      style={styles.cards}
    >
      {[...Array(numberCards).keys()].map((place) => (
        <View key={place} style={cardStyles.card}>
          <View style={cardStyles.body}>
            <Skeleton width="55%" height={16} style={styles.name} />
            <View style={cardStyles.chips}>
              <Skeleton width={40} height={22} />
              <Skeleton width={160} height={22} />
            </View>
          </View>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  cards: { gap: spacing.small },
  name: { marginVertical: spacing.tiny },
});
