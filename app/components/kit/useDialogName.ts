import { createContext, useContext, useLayoutEffect } from "react";

export const DialogNameContext = createContext<(name?: string) => void>(() => {});

/** Sets the name that screen readers announce for the dialog around the calling component. */
export function useDialogName(name: string | undefined) {
  const setName = useContext(DialogNameContext);
  useLayoutEffect(() => {
    if (!name) return;
    setName(name);
    return () => setName(undefined);
  }, [name, setName]);
}
