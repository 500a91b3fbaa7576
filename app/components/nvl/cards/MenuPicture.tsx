import { type ImageStyle, type StyleProp, StyleSheet } from "react-native";
import { AnimatedIcon } from "@/components/base/AnimatedIcon";
import { Icon, type IconName } from "@/components/base/Icon";
import { colors } from "@/theme/colors";

const { blue100, grey400 } = colors.palette;

type Props = {
  icon: IconName;
  iconStyle?: StyleProp<ImageStyle>;
  iconType?: string;
  color?: string;
  isLocked: boolean;
  isPlaying: boolean;
};

/** What a menu tile shows: an icon, or the animation of the same name. */
export function MenuPicture({ icon, iconStyle, iconType, color, isLocked, isPlaying }: Props) {
  if (iconType === "animated") {
    return <AnimatedIcon icon={icon} autoPlay={isPlaying} loop style={styles.animation} />;
  }
  const tint = color || (isLocked ? grey400 : blue100);
  return <Icon icon={icon} size={36} color={tint} style={iconStyle} />;
}

const styles = StyleSheet.create({ animation: { width: 40, height: 40 } });
