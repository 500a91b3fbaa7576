import { View } from "react-native";
import Animated from "react-native-reanimated";
import { Icon } from "@/components/base/Icon";
import { iconRegistry } from "@/components/base/iconRegistry";
import {
  type ControlProps,
  colorFor,
  controlStyles,
  frameColors,
  useFade,
} from "@/components/base/toggle/control";
import { colors } from "@/theme/colors";

const { palette } = colors;

export function Checkbox({
  outerStyle,
  innerStyle,
  detailStyle,
  checkboxIcon = "check",
  customStyle,
  ...state
}: ControlProps) {
  const fade = useFade(state.on);
  const fill = colorFor(state, {
    disabled: colors.transparent,
    error: colors.errorBackground,
    otherwise: customStyle ? colors.transparent : palette.secondary500,
  });
  const tint = colorFor(state, {
    disabled: palette.neutral600,
    error: colors.error,
    otherwise: customStyle ? palette.blue100 : palette.accent100,
  });
  return (
    <View style={[controlStyles.frame, { borderRadius: 4 }, frameColors(state), outerStyle]}>
      <Animated.View style={[controlStyles.inner, { backgroundColor: fill }, innerStyle, fade]}>
        <Icon
          icon={checkboxIcon in iconRegistry ? checkboxIcon : "check"}
          size={20}
          color={tint}
          style={detailStyle}
        />
      </Animated.View>
    </View>
  );
}
