import { type ImageStyle, type StyleProp, StyleSheet, View } from "react-native";
import { AnimatedIcon } from "@/components/base/AnimatedIcon";
import { Icon, type IconName } from "@/components/base/Icon";
import { colors } from "@/theme/colors";
import { useIsDrawn } from "@/utils/useIsDrawn";

const { blue100, grey400 } = colors.palette;

type Props = {
  icon: IconName;
  iconStyle?: StyleProp<ImageStyle>;
  iconType?: string;
  color?: string;
  isLocked: boolean;
  isPlaying: boolean;
};

export function MenuPicture({ icon, iconStyle, iconType, color, isLocked, isPlaying }: Props) {
  const isDrawn = useIsDrawn();
  if (iconType === "animated") {
    return (
      <View style={styles.animation}>
        {isDrawn && <AnimatedIcon icon={icon} autoPlay={isPlaying} loop />}
      </View>
    );
  }
  const tint = color || (isLocked ? grey400 : blue100);
  return <Icon icon={icon} size={36} color={tint} style={iconStyle} />;
}

const styles = StyleSheet.create({ animation: { width: 40, height: 40 } });
