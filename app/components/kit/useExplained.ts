import { useState } from "react";

const TOOLTIP_MS = 5000;

/** The locked control whose tooltip shows, and the function that shows a control's tooltip. */
export function useExplained<Control = true>() {
  const [explained, setExplained] = useState<Control>();

  function explain(control: Control) {
    setExplained(control);
    setTimeout(() => setExplained(undefined), TOOLTIP_MS);
  }

  return [explained, explain] as const;
}
