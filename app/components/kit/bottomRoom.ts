import { spacing } from "@/theme/spacing";

/** From here on Android always draws an app under the system's own bars. */
const DRAWS_UNDER_SYSTEM_BARS = 35;

/** What the sheet of a screen and its content leave free for the bars at the bottom. */
export function bottomRoom(tabBarHeight: number, androidApiLevel: number) {
  const isUnderSystemBars = androidApiLevel >= DRAWS_UNDER_SYSTEM_BARS;
  const systemBar = isUnderSystemBars ? spacing.huge : 0;
  return {
    systemBar,
    sheet: {
      marginBottom: spacing.massive - tabBarHeight,
      paddingBottom: isUnderSystemBars ? systemBar + tabBarHeight : 0,
    },
    content: { paddingBottom: isUnderSystemBars ? 0 : tabBarHeight },
  };
}
