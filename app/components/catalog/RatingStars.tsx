import { StyleSheet } from "react-native";
import Svg, { Path } from "react-native-svg";
import { Text } from "@/components/base/Text";
import { ReadAs } from "@/components/catalog/ReadAs";
import { translate } from "@/texts/translate";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";
import { typography } from "@/theme/typography";
import { formatNumber } from "@/utils/money";

const { grey600, yellow100 } = colors.palette;

/** The stars share one drawing, which a scrolling list draws faster than five icons. */
const STARS = [0, 1, 2, 3, 4].map(
  (place) => `M${7 + 16 * place} 1.3l1.8 3.7 4 .6-2.9 2.8.7 4-3.6-1.9-3.6 1.9.7-4-2.9-2.8 4-.6z`,
);

type Props = {
  score: number;
  /** The number of ratings. At 0 nothing is drawn. */
  quantity?: number;
  text?: string;
};

export function RatingStars({ score, quantity = 0, text }: Props) {
  if (quantity <= 0) return null;
  const filled = Math.round(score);
  const label = translate("product.rating", { score: formatNumber(score, 0, 1) });
  return (
    <ReadAs label={label} style={styles.row}>
      <Text text={text ?? String(score)} style={styles.score} />
      <Svg width={78} height={14} fill="none" strokeWidth={1.2} strokeLinejoin="round">
        <Path d={STARS.slice(0, filled).join("")} fill={yellow100} stroke={yellow100} />
        <Path d={STARS.slice(filled).join("")} stroke={grey600} />
      </Svg>
    </ReadAs>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: spacing.micro },
  score: { ...typography.styles.bodyXs("", colors.palette.grey900), marginEnd: spacing.micro },
});
