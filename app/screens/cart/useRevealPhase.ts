import { useEffect, useState } from "react";
import { REVEAL } from "@/components/cart/types";

/** When the phases 2 to 5 begin, counted from the start of the load. */
const STARTS_MS = [400, 800, 1000, 1200];

/** Returns how much of a loading cart to show, from 1 to 5: see `REVEAL`. */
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
