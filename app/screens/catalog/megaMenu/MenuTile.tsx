import { useState } from "react";
import { StyleSheet, TouchableOpacity, View } from "react-native";
import { Image } from "@/components/base/Image";
import { Text } from "@/components/base/Text";
import { removeEmojis } from "@/screens/catalog/megaMenu/menuEntries";
import type { MegaMenuEntry } from "@/services/catalog/types";
import { colors } from "@/theme/colors";
import { horizontalScale } from "@/theme/scale";
import { spacing } from "@/theme/spacing";
import { timing } from "@/theme/timing";
import { typography } from "@/theme/typography";

const CARD_HEIGHT = 72;

type Props = { entry: MegaMenuEntry; tint?: string; onPress: () => void };

export function MenuTile({ entry: { name, appImageData }, tint, onPress }: Props) {
  const [hasFailed, setHasFailed] = useState(false);
  const hasPicture = appImageData.active && appImageData.url !== "" && !hasFailed;
  const label = removeEmojis(name);
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={label || name}
      activeOpacity={0.7}
      onPress={onPress}
      style={styles.tile}
    >
      <View style={[styles.card, { backgroundColor: tint }]}>
        <Image
          source={hasPicture ? appImageData.url : require("@/assets/images/CestaCompras.svg")}
          contentFit="contain"
          transition={timing.quick}
          onError={() => setHasFailed(true)}
          style={styles.picture}
        />
      </View>
      <Text text={label} numberOfLines={3} style={styles.name} />
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  tile: {
    width: "50%",
    gap: spacing.tiny,
    paddingBottom: spacing.medium,
  },
  card: {
    height: CARD_HEIGHT,
    marginHorizontal: spacing.tiny,
    padding: spacing.tiny,
    borderRadius: spacing.extraSmall,
  },
  picture: { flex: 1 },
  name: {
    ...typography.styles.bodyXs("", colors.palette.grey900),
    // "electrodomésticos" must fit into one line of a narrow phone too.
    fontSize: Math.min(12, horizontalScale(12)),
    textAlign: "center",
  },
});
