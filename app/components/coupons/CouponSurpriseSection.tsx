import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { CustomCouponCarousel } from "@/components/coupons/CustomCouponCarousel";
import { couponCardSize } from "@/components/coupons/couponCardSize";
import { OptionsSlider } from "@/components/coupons/OptionsSlider";
import type { CouponEntry } from "@/services/coupons/types";
import { spacing } from "@/theme/spacing";

type Props = {
  coupons: CouponEntry[];
  onPressCoupons: (entry: CouponEntry) => void;
  wrapperStyles?: StyleProp<ViewStyle>;
};

export function CouponSurpriseSection(props: Props) {
  return props.coupons.length > 0 && <CouponSlider {...props} />;
}

function CouponSlider({ coupons, onPressCoupons, wrapperStyles }: Props) {
  const size = couponCardSize();
  return (
    <View style={wrapperStyles}>
      <OptionsSlider
        data={coupons}
        snapToInterval={size.width + spacing.medium}
        contentContainerStyle={styles.row}
        renderItems={(entry) => (
          <CustomCouponCarousel
            key={entry.coupon.co_id}
            title={entry.coupon.co_title}
            description={entry.coupon.co_benefit}
            urlImage={entry.coupon.image.ci_url}
            expirationDate={entry.coupon.co_valid_until}
            onPress={() => onPressCoupons(entry)}
            couponWrapperStyle={size}
          />
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({ row: { gap: spacing.medium, padding: spacing.medium } });
