import { StyleSheet, View } from "react-native";
import { Skeleton } from "@/components/nvl/Skeleton";
import { translate } from "@/texts/translate";
import { spacing } from "@/theme/spacing";

const { tiny, small, medium, large } = spacing;

export function SkeletonPlaceholderModalInviteList() {
  return (
    <View
      accessible
      role="progressbar"
      aria-label={translate("components.loading")}
      style={styles.all}
    >
      <Skeleton width={large} height={large} borderRadius={small} style={styles.right} />
      <Skeleton width={120} height={120} />
      <Skeleton width="80%" height={medium} borderRadius={tiny} />
      <Skeleton width="70%" height={14} borderRadius={tiny} />
      <Skeleton width="40%" height={small} borderRadius={tiny} style={styles.left} />
      <Skeleton height={40} borderRadius={tiny} />
      <Skeleton height={32} borderRadius={tiny} />
      <Skeleton height={32} borderRadius={tiny} />
    </View>
  );
}

const styles = StyleSheet.create({
  all: { alignSelf: "stretch", alignItems: "center", gap: small },
  right: { alignSelf: "flex-end" },
  left: { alignSelf: "flex-start" },
});
