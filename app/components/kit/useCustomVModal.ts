import { createContext, type ReactNode, useContext } from "react";
import type { ModalSettings } from "@/components/kit/ModalFrame";

type CustomVModalOperations = {
  /** Replaces the dialog that is shown, if there is one. */
  showCustomVModal: (content: ReactNode, settings?: ModalSettings) => void;
  hideCustomVModal: () => void;
};

export const CustomVModalContext = createContext<CustomVModalOperations>({
  showCustomVModal: () => {},
  hideCustomVModal: () => {},
});

export function useCustomVModal() {
  return useContext(CustomVModalContext);
}
