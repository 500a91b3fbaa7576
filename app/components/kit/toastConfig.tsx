import type { ComponentType } from "react";
import {
  type BaseToastProps,
  ErrorToast,
  InfoToast,
  SuccessToast,
  type ToastConfig,
} from "react-native-toast-message";
import { typography } from "@/theme/typography";

const textStyle = typography.styles.BodyMBold();

function standard(Layout: ComponentType<BaseToastProps>): ToastConfig[string] {
  return ({ text1, text2, onPress }) => (
    <Layout
      onPress={onPress}
      text1={text1}
      text1Style={textStyle}
      text2={text2}
      text2Style={textStyle}
    />
  );
}

export const toastConfig: ToastConfig = {
  success: standard(SuccessToast),
  error: standard(ErrorToast),
  errorShopList: standard(ErrorToast),
  info: standard(InfoToast),
};
