import type { ComponentProps } from "react";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { InfoFloatingModal } from "@/components/base/InfoFloatingModal";
import { navigationRef } from "@/navigation/ref";
import { spacing } from "@/theme/spacing";

type Props = Omit<ComponentProps<typeof InfoFloatingModal>, "visible" | "offsetBottom">;

/** A notice over whichever screen is open, clear of its footer; the cart's own is the tallest. */
export function CartNotice(props: Props) {
  const { bottom } = useSafeAreaInsets();
  const isOnCart = navigationRef.isReady() && navigationRef.getCurrentRoute()?.name === "Cart";
  const footer = isOnCart ? spacing.gigantic : spacing.largest;
  return <InfoFloatingModal visible offsetBottom={bottom + footer} {...props} />;
}
