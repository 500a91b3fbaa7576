import { View } from "react-native";
import Svg, { Path } from "react-native-svg";
import { code128B } from "@/components/benefits/code128";
import { colors } from "@/theme/colors";

const MODULE = 2;

type Props = { value: string; label: string; maxWidth: number; height: number };

/** Draws only the bars: scanners need white behind them and free room at both sides. */
export function Barcode({ value, label, maxWidth, height }: Props) {
  const { bars, modules } = code128B(value);
  const path = bars.map(({ start, width }) => `M${start} 0h${width}v1h-${width}z`).join("");
  return (
    <View accessible role="img" aria-label={label}>
      <Svg
        width={Math.min(modules * MODULE, maxWidth)}
        height={height}
        viewBox={`0 0 ${modules} 1`}
        preserveAspectRatio="none"
      >
        <Path d={path} fill={colors.palette.neutral900} />
      </Svg>
    </View>
  );
}
