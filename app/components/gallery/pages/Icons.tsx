import { StyleSheet, View } from "react-native";
import { AnimatedIcon } from "@/components/base/AnimatedIcon";
import { Icon } from "@/components/base/Icon";
import { iconRegistry, toIconName } from "@/components/base/iconRegistry";
import { Text } from "@/components/base/Text";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";
import { typography } from "@/theme/typography";

const SIZES = [12, 16, 20, 24, 32, 48, 64];

export function Icons() {
  return (
    <>
      <Text style={styles.title}>Tamaños y color</Text>
      <View style={styles.row}>
        {SIZES.map((size) => (
          <Icon key={size} icon="couponsFreeDelivery" size={size} />
        ))}
      </View>
      <View style={styles.row}>
        {SIZES.map((size) => (
          <Icon key={size} icon="bell" size={size} color={colors.palette.blue100} />
        ))}
      </View>
      <View style={[styles.row, styles.dark]}>
        <Icon icon="crossCircleBg" size={20} color={colors.palette.neutral100} />
        <Icon icon="circleInfo" size={20} color={colors.palette.neutral100} />
        <Icon icon="used_coupon" size={42} color={colors.palette.neutral100} />
        <Icon icon="bgNoSelectedFavorite" />
        <Icon icon="bgSelectedFavoriteStars" />
      </View>
      <Text style={styles.title}>Animación</Text>
      <AnimatedIcon icon="surprise" autoPlay style={styles.animation} />
      <Text style={styles.title}>Todos, en su color</Text>
      <View style={styles.row}>
        {Object.keys(iconRegistry).map((name) => (
          <View key={name} style={styles.cell}>
            <Icon icon={toIconName(name)} size={32} />
            <Text style={styles.name}>{name}</Text>
          </View>
        ))}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  title: typography.styles.BodyMBold(),
  row: { flexDirection: "row", flexWrap: "wrap", alignItems: "center", gap: spacing.extraSmall },
  dark: { padding: spacing.small, backgroundColor: colors.palette.blue100 },
  animation: { width: 40, height: 40 },
  cell: { width: 104, alignItems: "center", gap: spacing.tiny },
  name: { ...typography.styles.bodyXxs(), textAlign: "center" },
});
