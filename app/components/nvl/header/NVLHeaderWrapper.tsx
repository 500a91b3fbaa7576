import { StyleSheet, View } from "react-native";
import { bottomRoom } from "@/components/kit/bottomRoom";
import { RoundedContent, type RoundedContentProps } from "@/components/kit/RoundedContent";
import { useBottomBars } from "@/components/kit/useBottomBars";
import { NVLHeader } from "@/components/nvl/header/NVLHeader";
import { SlidingBand } from "@/components/nvl/header/SlidingBand";
import type { NVLHeaderProps } from "@/components/nvl/header/types";
import { device } from "@/platform/device";
import { useAppSelector } from "@/store/hooks";
import { colors } from "@/theme/colors";

const OVERLAP = 22;

type Props = NVLHeaderProps & Omit<RoundedContentProps, "style">;

/** The standard screen: the header, a band under it if there is one, and the content's sheet. */
export function NVLHeaderWrapper(props: Props) {
  const { hasEcommerceSwitch, subHeaderChildren } = props;
  const { tabBar, phoneBar } = useBottomBars();
  const face = useAppSelector((state) => state.ecommerce.btnSelectionSwitch);

  // A band is pulled up under the header by itself, and the sheet follows it.
  const overlap = hasEcommerceSwitch && face === "ecommerce" && !subHeaderChildren ? 0 : OVERLAP;
  // The screen already ends above the phone's bar, for which the sheet keeps room too.
  const { systemBar } = bottomRoom(tabBar, device.androidApiLevel);
  const sheetStyle = { top: -overlap, marginBottom: -overlap - systemBar };

  return (
    <View style={[styles.screen, { paddingBottom: phoneBar }]}>
      <NVLHeader {...props} />
      {subHeaderChildren && <SlidingBand {...props} />}
      <RoundedContent {...props} style={sheetStyle} />
    </View>
  );
}

const styles = StyleSheet.create({
  /** Without a layer of its own, phones would draw the band under its white. */
  screen: { flex: 1, zIndex: 0, backgroundColor: colors.palette.neutral100 },
});
