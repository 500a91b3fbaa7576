import { View } from "react-native";
import Svg, { Circle, G, Path, Rect, Text } from "react-native-svg";
import { translate } from "@/texts/translate";
import { colors } from "@/theme/colors";
import { typography } from "@/theme/typography";

const { clockDial, clockLines, clockSparkle, neutral100, outOfStockBackground, outOfStockText } =
  colors.palette;

const onTime = { dial: clockDial, body: clockDial, lines: clockLines, digits: neutral100 };
const late = {
  dial: outOfStockBackground,
  body: outOfStockText,
  lines: outOfStockText,
  digits: outOfStockText,
};

const SPARKLES =
  "M86 9q1.54 5.46 7 7-5.46 1.54-7 7-1.54-5.46-7-7 5.46-1.54 7-7M10 78q1.32 4.68 6 6-4.68 1.32-6 6-1.32-4.68-6-6 4.68-1.32 6-6";

type DrawingProps = { size: number; time: string };
type Props = Partial<DrawingProps> & { isLate?: boolean };

export function TrackingClock({ size = 20, time = "00:00", isLate = false }: Props) {
  const Drawing = isLate ? TrackingLateClockSVG : TrackingClockSVG;
  const label = translate(isLate ? "tracking.clock.late" : "tracking.clock.onTime", { time });
  return (
    <View accessible role="img" aria-label={label}>
      <Drawing size={size} time={time} />
    </View>
  );
}

const TrackingClockSVG = (props: DrawingProps) => <Stopwatch {...props} {...onTime} />;
const TrackingLateClockSVG = (props: DrawingProps) => <Stopwatch {...props} {...late} />;

function Stopwatch({ size, time, dial, body, lines, digits }: DrawingProps & typeof onTime) {
  return (
    <Svg width={size} height={size} viewBox="0 0 96 96">
      <G fill="none" strokeLinecap="round">
        <Rect x={47} y={14} width={12} height={6} rx={2.4} fill={body} />
        <Rect x={50} y={19} width={6} height={8} fill={body} />
        <Path d="m78 30 4-4" stroke={body} strokeWidth={5} />
        <Circle cx={53} cy={55} r={31.5} fill={dial} stroke={body} strokeWidth={3} />
        <Path d="M31.6 67A24.5 24.5 0 0 0 43 77.4" stroke={lines} strokeWidth={3.4} />
        <Path d="M3 40h12M8 52h6M2 64h13" stroke={lines} strokeWidth={3.6} />
        <Path d={SPARKLES} fill={clockSparkle} />
      </G>
      <Text
        x={53}
        y={62}
        fill={digits}
        fontFamily={typography.primary.bold}
        fontSize={20}
        textAnchor="middle"
      >
        {time}
      </Text>
    </Svg>
  );
}
