import { StyleSheet, View } from "react-native";
import { Icon, type IconName } from "@/components/base/Icon";
import { Image } from "@/components/base/Image";
import { SpokenText } from "@/components/base/SpokenText";
import { Text } from "@/components/base/Text";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";

const { blue100, grey900 } = colors.palette;

const BACKGROUND = require("@/assets/images/ImageBackgroundIcons.svg");

type Props = {
  hasPicture?: boolean;
  image?: number;
  icon?: IconName;
  title: string;
  text: string;
};

export function InviteHeading({ hasPicture = true, image = BACKGROUND, icon, title, text }: Props) {
  return (
    <View style={styles.heading}>
      {hasPicture && (
        <View style={[styles.picture, !icon && styles.largePicture]}>
          <Image source={image} contentFit="contain" style={StyleSheet.absoluteFill} />
          <Icon icon={icon} size={55} color={icon === "shopList_big" ? undefined : blue100} />
        </View>
      )}
      <Text accessibilityRole="header" weight="bold" text={title} style={styles.title} />
      <SpokenText size="xs" text={text} style={styles.text} />
    </View>
  );
}

const styles = StyleSheet.create({
  heading: { alignSelf: "stretch", alignItems: "center", gap: spacing.extraSmall },
  picture: { width: "30%", aspectRatio: 1, alignItems: "center", justifyContent: "center" },
  largePicture: { width: "50%" },
  title: { marginTop: spacing.tiny, textAlign: "center", color: blue100 },
  text: { textAlign: "center", color: grey900 },
});
