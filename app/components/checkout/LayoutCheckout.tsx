import type { ReactNode } from "react";
import { ScrollView, StatusBar, StyleSheet, View } from "react-native";
import { CheckoutFooter, type CheckoutFooterProps } from "@/components/checkout/CheckoutFooter";
import { CheckoutHeader } from "@/components/checkout/CheckoutHeader";
import { type CheckoutStep, CheckoutStepper } from "@/components/checkout/CheckoutStepper";
import { SafeArea } from "@/components/kit/SafeArea";
import { useAreBarsCovered } from "@/components/kit/useBottomBars";
import { spacing } from "@/theme/spacing";

type Props = CheckoutFooterProps & {
  title?: string;
  goBack?: () => void;
  headerRightComponent?: ReactNode;
  activeStep?: CheckoutStep;
  children?: ReactNode;
  /** Draws the content without padding. */
  fullScreenChildren?: boolean;
  /** The content fills the room and scrolls by itself, like a long list or a web page. */
  hasOwnScroll?: boolean;
};

/** Put bottom sheets beside this frame, not inside: they must also cover its header and footer. */
export function LayoutCheckout({
  title,
  goBack,
  headerRightComponent,
  activeStep,
  children,
  fullScreenChildren = false,
  hasOwnScroll = false,
  ...footer
}: Props) {
  // On Android the footer would stand above the keyboard, and leave low phones no room to type. An
  // iPhone's keyboard covers the footer.
  const hasFooter = !useAreBarsCovered();
  return (
    <SafeArea>
      <StatusBar barStyle="dark-content" />
      <CheckoutHeader title={title} goBack={goBack} right={headerRightComponent} />
      <CheckoutStepper activeStep={activeStep} />
      {hasOwnScroll ? (
        <View style={styles.fill}>{children}</View>
      ) : (
        <ScrollView
          contentContainerStyle={[styles.content, !fullScreenChildren && styles.inset]}
          keyboardShouldPersistTaps="handled"
        >
          {children}
        </ScrollView>
      )}
      {hasFooter && <CheckoutFooter {...footer} />}
    </SafeArea>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { flexGrow: 1 },
  inset: { padding: spacing.medium },
});
