import { phoneOS } from "@/platform/device";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";

const { palette } = colors;

export const shadows = {
  softMini: {
    shadowColor: phoneOS === "ios" ? palette.grey900 : palette.overlay50,
    shadowOffset: { width: 0, height: 1 },
    shadowOpacity: 0.1,
    shadowRadius: spacing.extraSmall,
    elevation: 3,
  },
  bottomSheet: {
    shadowColor: palette.neutral900,
    shadowOffset: { width: 0, height: -2 },
    shadowOpacity: 0.4,
    shadowRadius: 15,
    elevation: 24,
  },
};
