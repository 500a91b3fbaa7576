import { StyleSheet, View } from "react-native";
import { Image } from "@/components/base/Image";
import { Text } from "@/components/base/Text";
import { LoopingCarousel } from "@/components/kit/LoopingCarousel";
import { useFilteredBanners } from "@/components/shop/useFilteredBanners";
import type { ValueProposition } from "@/services/shop/types";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";
import { typography } from "@/theme/typography";

const { blue300, grey900, ultraLightBlue } = colors.palette;

/** Shows reasons to buy in the online shop. */
export function CustomVBlueCarousel({ items }: { items: ValueProposition[] }) {
  const { activeBanners } = useFilteredBanners(items);
  return (
    <LoopingCarousel
      key={activeBanners.length}
      items={activeBanners}
      height={spacing.gigantic}
      renderItem={({ iconUrl, titleText, subtitleText }) => (
        <View accessible style={styles.card}>
          <Image source={iconUrl} contentFit="contain" style={styles.icon} />
          {!!titleText && <Text text={titleText} numberOfLines={2} style={styles.title} />}
          {!!subtitleText && <Text text={subtitleText} numberOfLines={3} style={styles.subtitle} />}
        </View>
      )}
    />
  );
}

const styles = StyleSheet.create({
  card: {
    flex: 1,
    alignItems: "center",
    justifyContent: "center",
    gap: spacing.tiny,
    paddingHorizontal: spacing.medium,
    borderRadius: spacing.small,
    backgroundColor: ultraLightBlue,
  },
  icon: { width: 48, height: 48, marginBottom: spacing.tiny },
  title: { ...typography.styles.BodyMBold("", blue300), textAlign: "center" },
  subtitle: { ...typography.styles.bodySLight("", grey900), textAlign: "center" },
});
