import { createContext, type ReactNode, useContext } from "react";
import type { ModalSettings } from "@/components/kit/ModalFrame";

type ModalOperations = {
  /** Replaces the dialog of an earlier call. */
  showModal: (content: ReactNode, settings?: ModalSettings) => void;
  hideModal: () => void;
};

export const ModalContext = createContext<ModalOperations>({
  showModal: () => {},
  hideModal: () => {},
});

export function useModal() {
  return useContext(ModalContext);
}
