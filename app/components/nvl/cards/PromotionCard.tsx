import { LinearGradient } from "expo-linear-gradient";
import { StyleSheet } from "react-native";
import { PriceAndButton } from "@/components/nvl/cards/PriceAndButton";
import { Promotion } from "@/components/nvl/cards/Promotion";
import { PromotionIconType } from "@/components/nvl/cards/PromotionIconType";
import { colors } from "@/theme/colors";
import { fromRight } from "@/theme/gradients";
import { horizontalScale } from "@/theme/scale";

const { blue100, blue500, purple80, purple90 } = colors.palette;

type Props = {
  title: string;
  subTitle?: string;
  /** The promotion's last day as a text; empty if unknown. */
  validUntil: string;
  /** Whether the promotion is for members of "Mi Norvale", the loyalty programme. */
  miNV?: boolean;
  priceWithDiscount: number | string;
  each?: boolean;
  onPress?: () => void;
};

export function PromotionCard({
  title,
  subTitle,
  validUntil,
  miNV = false,
  priceWithDiscount,
  each,
  onPress,
}: Props) {
  return (
    <LinearGradient
      colors={miNV ? [purple90, purple80] : [blue100, blue500]}
      {...fromRight}
      style={[styles.band, subTitle ? styles.withSubTitle : styles.withoutSubTitle]}
    >
      <PromotionIconType miNV={miNV} />
      <Promotion title={title} subTitle={subTitle} validUntil={validUntil} miNV={miNV} />
      <PriceAndButton priceWithDiscount={priceWithDiscount} each={each} onPress={onPress} />
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  band: {
    width: horizontalScale(344),
    alignSelf: "flex-end",
    borderTopLeftRadius: 20,
    borderBottomLeftRadius: 20,
  },
  withSubTitle: { minHeight: 130 },
  withoutSubTitle: { minHeight: 111 },
});
