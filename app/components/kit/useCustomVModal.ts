import { createContext, type ReactNode, useContext } from "react";
import type { ModalSettings } from "@/components/kit/ModalFrame";

type CustomVModalOperations = {
  /** Replaces the dialog of an earlier call. */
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
