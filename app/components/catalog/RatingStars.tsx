import { StyleSheet } from "react-native";
import { Icon } from "@/components/base/Icon";
import { Text } from "@/components/base/Text";
import { ReadAs } from "@/components/catalog/ReadAs";
import { translate } from "@/texts/translate";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";
import { typography } from "@/theme/typography";
import { formatNumber } from "@/utils/money";

const STARS = [0, 1, 2, 3, 4];

type Props = {
  score: number;
  /** How many have rated; without any, nothing shows. */
  quantity?: number;
  /** The score as it is written before the stars. */
  text?: string;
};

export function RatingStars({ score, quantity = 0, text }: Props) {
  if (quantity <= 0) return null;
  const label = translate("product.rating", { score: formatNumber(score, 0, 1) });
  return (
    <ReadAs label={label} style={styles.row}>
      <Text text={text ?? String(score)} style={styles.score} />
      {STARS.map((star) => (
        <Icon key={star} icon={star < Math.round(score) ? "yellowStar" : "star"} size={14} />
      ))}
    </ReadAs>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center", gap: spacing.micro },
  score: { ...typography.styles.bodyXs("", colors.palette.grey900), marginEnd: spacing.micro },
});
