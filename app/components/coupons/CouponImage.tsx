import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { Icon } from "@/components/base/Icon";
import { Image } from "@/components/base/Image";
import { UsedCouponImageOverlay } from "@/components/coupons/UsedCouponImageOverlay";
import { Skeleton } from "@/components/nvl/Skeleton";
import { isSurprise } from "@/services/coupons/couponKinds";
import type { CouponRecord } from "@/services/coupons/types";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";

export function CouponImage({ coupon, size }: { coupon: CouponRecord; size: number }) {
  const address = coupon.image.ci_url;
  const [hasEnded, setHasEnded] = useState(false);
  return (
    <View style={{ width: size, height: size }}>
      <View style={styles.frame}>
        {address !== "" && !hasEnded && <Skeleton height={size} borderRadius={0} />}
        <Image
          source={address}
          priority="high"
          cachePolicy="memory-disk"
          onLoadEnd={() => setHasEnded(true)}
          style={[StyleSheet.absoluteFill, coupon.isUsed && styles.used]}
        />
        {coupon.isUsed && <UsedCouponImageOverlay />}
      </View>
      {isSurprise(coupon) && (
        <>
          <Icon icon="orangeStarLeft" size={30} containerStyle={styles.leftStars} />
          <Icon icon="orangeStarRight" size={30} containerStyle={styles.rightStars} />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: {
    flex: 1,
    overflow: "hidden",
    borderRadius: spacing.small,
    backgroundColor: colors.palette.grey100,
  },
  used: { opacity: 0.5 },
  leftStars: { position: "absolute", left: -10, bottom: -4 },
  rightStars: { position: "absolute", right: -10, top: -4 },
});
