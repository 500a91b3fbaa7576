import { useWindowDimensions } from "react-native";
import { LARGEST_WIDTH } from "@/theme/scale";
import { spacing } from "@/theme/spacing";

/**
 * Returns the size of a banner that is `height` points high in a window 360 points wide. Banners grow
 * with the window up to the width of the largest phones: on a tablet they would fill the page.
 */
export function useBannerSize(height: number, leastHeight = height) {
  const width = Math.min(useWindowDimensions().width, LARGEST_WIDTH);
  return {
    width: width - 2 * spacing.medium,
    height: Math.max((height * width) / 360, leastHeight),
  };
}
