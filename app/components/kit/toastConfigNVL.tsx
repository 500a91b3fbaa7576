import type { ToastConfig } from "react-native-toast-message";
import { ToastRow } from "@/components/kit/ToastRow";
import { colors } from "@/theme/colors";

export const toastConfigNVL: ToastConfig = {
  success: ({ text1, text2, isVisible }) => (
    <ToastRow
      color={colors.palette.green200}
      icon="check"
      isVisible={isVisible}
      texts={[text1, text2]}
    />
  ),
  error: ({ text1, text2, isVisible }) => (
    <ToastRow
      color={colors.palette.red300}
      icon="crossCircle"
      isVisible={isVisible}
      texts={[text1, text2]}
    />
  ),
};
