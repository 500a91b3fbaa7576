import { startTransition, useEffect, useState } from "react";

/** Counts from 0 up to `last`, each step drawn only when nothing more urgent is: a touch goes first. */
export function useStage(last: number): number {
  const [stage, setStage] = useState(0);
  useEffect(() => {
    if (stage < last) startTransition(() => setStage(stage + 1));
  }, [stage, last]);
  return stage;
}
