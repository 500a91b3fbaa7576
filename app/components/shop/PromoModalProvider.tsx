import { createContext, type ReactNode, useContext, useState } from "react";
import { BottomSheetModal } from "@/components/kit/BottomSheetModal";
import { TextWithUrls } from "@/components/nvl/TextWithUrls";
import { translate } from "@/texts/translate";

type Promo = { legal?: string; legalContent?: string };

type PromoModal = {
  isModalOpen: boolean;
  setIsModalOpen: (isOpen: boolean) => void;
  selectedPromo: Promo | null;
  setSelectedPromo: (promo: Promo | null) => void;
  handlePressPromo: (promo: Promo) => void;
};

const PromoModalContext = createContext<PromoModal | null>(null);

/** Shows the legal text of a bank promotion, in a sheet that covers the tab bar too. */
export function PromoModalProvider({ children }: { children: ReactNode }) {
  const [isModalOpen, setIsModalOpen] = useState(false);
  const [selectedPromo, setSelectedPromo] = useState<Promo | null>(null);
  const close = () => setIsModalOpen(false);

  function handlePressPromo(promo: Promo) {
    setSelectedPromo(promo);
    setIsModalOpen(true);
  }

  const sheet = { isModalOpen, setIsModalOpen, selectedPromo, setSelectedPromo };
  return (
    <PromoModalContext value={{ ...sheet, handlePressPromo }}>
      {children}
      <BottomSheetModal
        visible={isModalOpen}
        onClose={close}
        title={translate("promoScreen.legalContent")}
        buttons={[{ title: translate("tracking.continue"), onPress: close }]}
      >
        <TextWithUrls text={selectedPromo?.legal || selectedPromo?.legalContent || ""} />
      </BottomSheetModal>
    </PromoModalContext>
  );
}

export function usePromoModal() {
  const context = useContext(PromoModalContext);
  if (!context) throw new Error("usePromoModal must be used within PromoModalProvider");
  return context;
}
