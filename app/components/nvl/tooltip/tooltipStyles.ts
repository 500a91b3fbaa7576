import { phoneOS } from "@/platform/device";
import { colors } from "@/theme/colors";

const isAndroid = phoneOS === "android";

export const $tooltipContentStyle = { elevation: isAndroid ? 3 : 0 };

/** The colour outlines the arrow, which casts no shadow on Android. */
export const $tooltipArrowStyle = isAndroid
  ? { zIndex: 999, color: colors.palette.blackLabelDarker }
  : { zIndex: 0 };
