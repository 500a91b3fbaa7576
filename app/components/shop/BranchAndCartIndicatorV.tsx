import { StyleSheet, View } from "react-native";
import {
  BranchSelectorHeaderButtonV,
  type PlaceLineProps,
} from "@/components/shop/BranchSelectorHeaderButtonV";
import { useAppSelector } from "@/store/hooks";
import { spacing } from "@/theme/spacing";

/** The row below the header. It is empty while the stores' side is chosen. */
export function BranchAndCartIndicatorV({ setShowLogin }: PlaceLineProps) {
  const isShop = useAppSelector((state) => state.ecommerce.btnSelectionSwitch === "ecommerce");
  return (
    <View style={styles.row}>
      {isShop && <BranchSelectorHeaderButtonV setShowLogin={setShowLogin} />}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", marginTop: spacing.extraLarge, marginHorizontal: spacing.medium },
});
