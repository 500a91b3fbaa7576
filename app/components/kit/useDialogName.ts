import { createContext, useContext, useLayoutEffect } from "react";

export const DialogNameContext = createContext<(name?: string) => void>(() => {});

/** Gives the dialog around the caller the name by which screen readers introduce it. */
export function useDialogName(name: string | undefined) {
  const setName = useContext(DialogNameContext);
  useLayoutEffect(() => {
    if (!name) return;
    setName(name);
    return () => setName(undefined);
  }, [name, setName]);
}
