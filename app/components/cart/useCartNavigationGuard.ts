import { useEffect, useRef } from "react";
import { useIsInFront } from "@/components/kit/useIsInFront";
import { navigate } from "@/routes/ref";
import { useAppSelector } from "@/store/hooks";

type Options = {
  /** The group id of the sub-cart to open. */
  directGroupId?: string;
  hasIncompatibility?: boolean;
  subcartType?: string;
  hasSplitCarts?: boolean;
  /** Asks for a sub-cart. */
  onShowModal?: () => void;
};

/**
 * Without a place of delivery, the delivery set-up opens first, and the cart once a place is
 * chosen.
 */
export function useCartNavigationGuard() {
  const isGeolocated = useAppSelector((state) => Boolean(state.geolocation.branchSelected));
  const isInFront = useIsInFront();
  const isPending = useRef(false);

  useEffect(() => {
    if (isGeolocated && isPending.current) navigate("Commerce", { screen: "Cart" });
    // If the shopper comes back without a place of delivery, the cart must not open later.
    if (isGeolocated || isInFront) isPending.current = false;
  }, [isGeolocated, isInFront]);

  function navigateToCart({ directGroupId, hasSplitCarts, onShowModal, ...told }: Options = {}) {
    if (!isGeolocated) {
      isPending.current = true;
      navigate("Delivery", { screen: "DeliveryOptions" });
    } else if (directGroupId) {
      navigate("Commerce", { screen: "Cart", params: { groupId: directGroupId, ...told } });
    } else if (hasSplitCarts && onShowModal) onShowModal();
    else navigate("Commerce", { screen: "Cart" });
  }

  return { navigateToCart, isGeolocated };
}
