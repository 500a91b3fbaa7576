import { useEffect, useLayoutEffect, useState } from "react";
import { customerApi } from "@/services/customer/CustomerApi";
import { updateFavStatus } from "@/store/catalog/catalog";
import { useAppDispatch } from "@/store/hooks";
import { Currency, logAddToWishlist } from "@/utils/ecommerceEvents";
import { watchSession } from "@/utils/watchSession";

const QUIET_MS = 500;

type Options = {
  initialFavorite?: boolean;
  productId: string;
  sku?: string | null;
  productName: string;
  price?: number;
  source: "plp" | "pdp";
  onError?: (hasFailed: true) => void;
  /** Called when a product has become a favourite, not when it has been removed. */
  onSuccess?: (isAdded: true) => void;
};

type Heart = {
  /** What this state belongs to, as lists reuse a tile for other products. */
  subject: string;
  favorite: boolean;
  /** The heart has been pressed, and waits `QUIET_MS` for further presses. */
  isWaiting: boolean;
  isProcessing: boolean;
};

/** Several quick presses count as one. */
export function useFavorite(options: Options) {
  const { initialFavorite = false, productId, sku, productName, price, source } = options;
  const dispatch = useAppDispatch();
  const subject = `${productId} ${sku} ${initialFavorite}`;
  const fresh = { subject, favorite: initialFavorite, isWaiting: false, isProcessing: false };
  const [heart, setHeart] = useState<Heart>(fresh);
  if (heart.subject !== subject) setHeart(fresh);

  const show = (favorite: boolean, isProcessing: boolean) =>
    setHeart((now) =>
      now.subject === subject ? { subject, favorite, isWaiting: false, isProcessing } : now,
    );

  async function send(sku: string) {
    const isFavorite = !heart.favorite;
    const hasLeft = watchSession();
    show(isFavorite, true);
    const { kind } = isFavorite
      ? await customerApi.addFavorite({ productId, sku, productTitle: productName })
      : await customerApi.removeFavorite({ productId, sku });
    if (hasLeft()) return;
    show(kind === "ok" ? isFavorite : !isFavorite, false);
    if (kind !== "ok") return options.onError?.(true);
    dispatch(updateFavStatus({ productId, isFavorite }));
    if (!isFavorite) return;
    if (productId && productName && price !== undefined) {
      const item = { item_id: productId, item_name: productName, price, currency: Currency.ARS };
      logAddToWishlist({ items: [item], has_wishlist: true, source });
    }
    options.onSuccess?.(true);
  }

  // A waiting press is still sent when a list reuses the tile for another product. The press is
  // dropped when the tile is unmounted, or when the same product gets another SKU or saved state.
  const [timers] = useState(() => new Map<string, ReturnType<typeof setTimeout>>());
  useEffect(() => () => timers.forEach(clearTimeout), [timers]);
  useLayoutEffect(() => {
    if (!heart.isWaiting) clearTimeout(timers.get(productId));
  }, [timers, productId, heart.isWaiting]);

  function toggleFavorite() {
    if (!sku || heart.isProcessing) return;
    setHeart({ ...heart, isWaiting: true });
    clearTimeout(timers.get(productId));
    const timer = setTimeout(() => send(sku), QUIET_MS);
    timers.set(productId, timer);
  }

  const { favorite, isProcessing, isWaiting } = heart;
  /** Shows a state without saving it. */
  const setFavorite = (isFavorite: boolean) => show(isFavorite, false);
  return { favorite, setFavorite, toggleFavorite, isProcessing, isWaiting };
}
