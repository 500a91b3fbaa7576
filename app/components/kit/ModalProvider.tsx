import { type ReactNode, useState } from "react";
import { ModalLayer, type ShownDialog } from "@/components/kit/ModalLayer";
import { ModalContext } from "@/components/kit/useModal";

type Props = { children: ReactNode; modalBlock: boolean };

export function ModalProvider({ children, modalBlock }: Props) {
  const [dialog, setDialog] = useState<ShownDialog | null>(null);
  // These functions are created once, so that effects may depend on them.
  const [operations] = useState(() => ({
    showModal: (content: ReactNode, settings = {}) => setDialog({ content, settings }),
    hideModal: () => setDialog(null),
  }));

  return (
    <ModalContext value={operations}>
      <ModalLayer dialog={dialog} modalBlock={modalBlock} onHide={operations.hideModal}>
        {children}
      </ModalLayer>
    </ModalContext>
  );
}
