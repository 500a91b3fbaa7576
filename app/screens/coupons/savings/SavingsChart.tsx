import Svg, { G, Line, Rect, Text } from "react-native-svg";
import type { MonthlySavings } from "@/services/coupons/types";
import { colors } from "@/theme/colors";
import { height as windowHeight } from "@/theme/scale";
import { typography } from "@/theme/typography";
import { formatCurrencyWithoutDecimals } from "@/utils/money";

const { blue100, grey150, grey700, grey900, lightBlue300, lightBlue500 } = colors.palette;

const BAR = 15;
/** The least height of a bar, so that a month without savings has a bar too. */
const SLIVER = 2;
const ABOVE = 10;
const BELOW = 26;
const DIGIT = 8;
const TICKS = [0, 0.25, 0.5, 0.75, 1];

const plain = { fill: blue100 };
const chosen = { fill: lightBlue300, stroke: lightBlue500, strokeWidth: 1 };

type Props = { months: MonthlySavings[]; selected?: MonthlySavings; width: number };

export function SavingsChart({ months, selected, width }: Props) {
  const plotHeight = windowHeight < 650 ? 120 : 170;
  const floor = ABOVE + plotHeight;
  const max = Math.max(...months.map(({ totalSavings }) => totalSavings));
  const left = formatCurrencyWithoutDecimals(max).length * DIGIT + DIGIT;
  const column = (width - left) / months.length;
  const font = { fontFamily: typography.primary.regular };

  return (
    <Svg width={width} height={floor + BELOW}>
      {TICKS.map((share) => {
        const y = floor - share * plotHeight;
        return (
          <G key={share}>
            <Line x1={left} x2={width} y1={y} y2={y} stroke={grey150} />
            <Text
              {...font}
              x={left - DIGIT}
              y={y + 5}
              fontSize={14}
              fill={grey700}
              textAnchor="end"
            >
              {formatCurrencyWithoutDecimals(max * share)}
            </Text>
          </G>
        );
      })}
      {months.map((month, place) => {
        const middle = left + (place + 0.5) * column;
        const height = Math.max(SLIVER, max > 0 ? (month.totalSavings / max) * plotHeight : 0);
        const paint = month === selected ? chosen : plain;
        return (
          <G key={`${month.month} ${month.year}`}>
            <Rect
              {...paint}
              x={middle - BAR / 2}
              y={floor - height}
              width={BAR}
              height={height}
              rx={7}
            />
            <Text
              {...font}
              x={middle}
              y={floor + 20}
              fontSize={12}
              fill={grey900}
              textAnchor="middle"
            >
              {month.abbr}
            </Text>
          </G>
        );
      })}
    </Svg>
  );
}
