import { useEffect, useState } from "react";
import { REVEAL } from "@/components/cart/types";

/** When the phases 2 to 5 begin. */
const STARTS_MS = [400, 800, 1000, 1200];

/** From 1 to 5: a cart that is slow to load is shown piece by piece. */
export function useRevealPhase(isLoading: boolean): number {
  const [phase, setPhase] = useState(1);
  useEffect(() => {
    if (!isLoading) return;
    const timers = STARTS_MS.map((start, step) => setTimeout(() => setPhase(step + 2), start));
    return () => {
      timers.forEach(clearTimeout);
      setPhase(1);
    };
  }, [isLoading]);
  return isLoading ? phase : REVEAL.prices;
}
