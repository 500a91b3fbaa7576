import { View } from "react-native";
import Svg, { Path } from "react-native-svg";
import { code128B } from "@/components/benefits/code128";
import { colors } from "@/theme/colors";

const MODULE = 2;

type Props = { value: string; label: string; maxWidth: number; height: number };

/** The caller must put white behind the bars and leave room at both sides: scanners need both. */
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
