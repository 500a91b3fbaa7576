import type { ComponentProps } from "react";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { InfoFloatingModal } from "@/components/base/InfoFloatingModal";
import { navigationRef } from "@/routes/ref";
import { PREFERENCE_ERROR } from "@/services/cart/errors";
import { useAppSelector } from "@/store/hooks";
import { spacing } from "@/theme/spacing";

type Props = Omit<ComponentProps<typeof InfoFloatingModal>, "visible" | "offsetBottom">;

/** Leaves room for the screen's footer. */
export function CartNotice(props: Props) {
  const { bottom } = useSafeAreaInsets();
  // The cart's error page has no footer.
  const hasFailed = useAppSelector(({ cart }) => cart.error && cart.error !== PREFERENCE_ERROR);
  const isOnCart = navigationRef.isReady() && navigationRef.getCurrentRoute()?.name === "Cart";
  const cartFooter = hasFailed ? 0 : spacing.gigantic;
  const footer = isOnCart ? cartFooter : spacing.largest;
  return <InfoFloatingModal visible offsetBottom={bottom + footer} {...props} />;
}
