import { type StyleProp, View, type ViewStyle } from "react-native";
import Svg, { Circle, G, Path, Rect } from "react-native-svg";
import type { DelayVariant } from "@/components/tracking/delay";
import { colors } from "@/theme/colors";

const { palette } = colors;

const looks = {
  onTime: {
    hands: palette.onTimeDarkGray,
    body: palette.onTimeBlue,
    ring: palette.ultraLightBlue,
    buttons: palette.blue100,
  },
  late: {
    hands: palette.darkYellow,
    body: palette.darkYellow,
    ring: palette.outOfStockBackground,
    buttons: palette.outOfStockText,
  },
};

type DrawingProps = { size?: number; variant?: DelayVariant };

export function ChronometerIcon({
  style,
  ...look
}: DrawingProps & { style?: StyleProp<ViewStyle> }) {
  return (
    <View aria-hidden style={style}>
      <ChronometerIconSVG {...look} />
    </View>
  );
}

function ChronometerIconSVG({ size = 20, variant = "onTime" }: DrawingProps) {
  const { hands, body, ring, buttons } = looks[variant];
  return (
    <Svg width={size} height={size + 6} viewBox="0 0 40 46">
      <G fill="none" strokeLinecap="round">
        <Rect x={17.4} y={4} width={5.2} height={7} fill={hands} />
        <Path d="m8.4 13.6-2-2m25.2 2 2-2" stroke={hands} strokeWidth={3} />
        <Rect x={13.6} y={0.6} width={12.8} height={5} rx={2.2} fill={buttons} />
        <Path d="M4.6 12.8 8 9.4m27.4 3.4L32 9.4" stroke={buttons} strokeWidth={4} />
        <Circle cx={20} cy={27.4} r={18} fill={body} />
        <Circle cx={20} cy={27.4} r={14.6} fill={ring} />
        <Circle cx={20} cy={27.4} r={12.2} fill={palette.neutral100} />
        <Path d="M20 27.4v-8.8m0 8.8 4.6 4.6" stroke={hands} strokeWidth={2.4} />
        <Circle cx={20} cy={27.4} r={2.5} fill={palette.neutral900} />
        <Circle cx={19.3} cy={26.7} r={0.8} fill={palette.neutral100} />
      </G>
    </Svg>
  );
}
