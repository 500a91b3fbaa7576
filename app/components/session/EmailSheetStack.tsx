import { StyleSheet } from "react-native";
import Animated, { SlideInRight } from "react-native-reanimated";
import { EcommerceEmail } from "@/components/session/EcommerceEmail";
import { EcommerceError } from "@/components/session/EcommerceError";
import {
  type SheetScreen,
  useEcommerceNavigationContext,
} from "@/components/session/EcommerceNavigationProvider";
import { EmailExpired } from "@/components/session/EmailExpired";
import { EmailSelector } from "@/components/session/EmailSelector";
import { EmailSuccess } from "@/components/session/EmailSuccess";
import { EmailWaiting } from "@/components/session/EmailWaiting";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";

const screens: Record<SheetScreen, () => React.ReactNode> = {
  Email: EcommerceEmail,
  Error: EcommerceError,
  EmailSelector,
  EmailWaiting,
  EmailSuccess,
  EmailExpired,
};

/** The shown screen of the e-mail sheet; each comes in from the right. */
export function EmailSheetStack() {
  const { stack } = useEcommerceNavigationContext();
  const name = stack.at(-1) ?? "Email";
  const Screen = screens[name];
  return (
    <Animated.View key={`${stack.length} ${name}`} entering={SlideInRight} style={styles.card}>
      <Screen />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  card: {
    flex: 1,
    paddingHorizontal: spacing.medium,
    backgroundColor: colors.palette.neutral100,
  },
});
