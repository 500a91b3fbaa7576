import { Pressable, StyleSheet, View } from "react-native";
import { Icon } from "@/components/base/Icon";
import { Image } from "@/components/base/Image";
import { translate } from "@/texts/translate";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";

const { blue100, grey150, neutral100 } = colors.palette;

type Props = { url: string; number: number; isMarked: boolean; onPress: () => void };

export function AvatarCell({ url, number, isMarked, onPress }: Props) {
  return (
    <View style={styles.half}>
      <Pressable
        accessibilityRole="radio"
        accessibilityLabel={translate("photoProfile.picture", { number })}
        aria-checked={isMarked}
        onPress={onPress}
        style={[styles.cell, isMarked && styles.marked]}
      >
        <Image source={url} contentFit="cover" style={styles.picture} />
        {isMarked && (
          <Icon icon="snackbarCheck" size={24} color={neutral100} containerStyle={styles.badge} />
        )}
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  half: { width: "50%", alignItems: "center", paddingVertical: spacing.tiny },
  cell: {
    width: 140,
    height: 140,
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 4,
    borderRadius: 70,
    borderColor: colors.transparent,
  },
  marked: { borderColor: blue100 },
  picture: { width: 120, height: 120, borderRadius: 60, backgroundColor: grey150 },
  badge: {
    position: "absolute",
    top: 0,
    right: 0,
    padding: spacing.tiny,
    borderRadius: spacing.medium,
    backgroundColor: blue100,
  },
});
