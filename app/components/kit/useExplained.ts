import { useRef, useState } from "react";

const TOOLTIP_MS = 5000;

/** The locked control whose tooltip shows, and the function that shows a control's tooltip. */
export function useExplained<Control = true>() {
  const [explained, setExplained] = useState<Control>();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  function explain(control: Control) {
    setExplained(control);
    clearTimeout(timer.current);
    timer.current = setTimeout(() => setExplained(undefined), TOOLTIP_MS);
  }

  return [explained, explain] as const;
}
