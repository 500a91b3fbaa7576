import { type StyleProp, View, type ViewStyle } from "react-native";
import Svg, { Circle, G, Path, Rect, Text } from "react-native-svg";
import { colors } from "@/theme/colors";
import { typography } from "@/theme/typography";

const OUTLINE =
  "M1.33 1.33H6.67L10.24 19.19A2.67 2.67 0 0 0 12.91 21.33H25.87A2.67 2.67 0 0 0 28.53 19.19L30.67 8";

export type CartIconProps = {
  size?: number;
  color?: string;
  style?: StyleProp<ViewStyle>;
  number?: number | string;
};

export function CartIconSVG({
  size = 32,
  color = colors.palette.blue100,
  style,
  number = "0",
}: CartIconProps) {
  return (
    <View style={[{ width: size, height: size }, style]}>
      <Svg width={size} height={size} viewBox="0 0 34 38">
        <G fill="none" stroke={color} strokeWidth={2} strokeLinecap="round" strokeLinejoin="round">
          <Path d={OUTLINE} />
          <Circle cx={12} cy={28} r={1.33} />
          <Circle cx={26.67} cy={28} r={1.33} />
        </G>
        <Rect x={10} y={-2} width={18} height={20} rx={9} fill="#EDFAFF" />
        <Text
          x={19}
          y={12}
          fill={color}
          fontFamily={typography.primary.bold}
          fontSize={11}
          textAnchor="middle"
        >
          {number}
        </Text>
      </Svg>
    </View>
  );
}
