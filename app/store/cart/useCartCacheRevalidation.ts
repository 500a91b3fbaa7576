import { useEffect } from "react";
import { appState } from "@/platform/appState";
import type { AppStateName } from "@/platform/appState/types";
import { fetchSubCarts } from "@/store/cart/cart.thunks";
import { useAppDispatch } from "@/store/hooks";

const PERIOD_MS = 580_000;

/** Reads the sub-carts again whenever the app has been in front for a whole `PERIOD_MS`. */
export function useCartCacheRevalidation({ enabled = true } = {}) {
  const dispatch = useAppDispatch();

  useEffect(() => {
    if (!enabled) return;
    let timer: ReturnType<typeof setInterval> | undefined;
    const stop = () => {
      clearInterval(timer);
      timer = undefined;
    };
    const follow = (state: AppStateName) => {
      if (state !== "active") stop();
      else if (!timer) timer = setInterval(() => dispatch(fetchSubCarts(true)), PERIOD_MS);
    };

    follow(appState.current());
    const stopListening = appState.onChange(follow);
    return () => {
      stop();
      stopListening();
    };
  }, [enabled, dispatch]);
}
