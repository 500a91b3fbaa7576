import { useRef, useState } from "react";

/**
 * For a write that must be sent only once: while a run lasts, further calls of `run` are ignored.
 */
export function useSingleRun() {
  // Two presses can arrive before the disabled button is drawn.
  const isTaken = useRef(false);
  const [isRunning, setIsRunning] = useState(false);

  function run(work: () => Promise<unknown>) {
    if (isTaken.current) return;
    isTaken.current = true;
    setIsRunning(true);
    work().finally(() => {
      isTaken.current = false;
      setIsRunning(false);
    });
  }

  return { isRunning, run };
}
