import { useState } from "react";
import { Button } from "@/components/base/Button";
import { Text } from "@/components/base/Text";
import { ModalCompare } from "@/components/home/ModalCompare";
import { useModal } from "@/components/kit/useModal";
import { MiNorvaleCard } from "@/components/nvl/cards/MiNorvaleCard";
import { spacing } from "@/theme/spacing";

export function LoyaltyCard() {
  const [presses, setPresses] = useState(0);
  const press = () => setPresses(presses + 1);
  const { showModal, hideModal } = useModal();
  const comparison = (
    <ModalCompare
      mainButtonTx="modal.webView.mainButton"
      mainOnPress={hideModal}
      onClose={hideModal}
    />
  );
  return (
    <>
      <Text text={`Toques: ${presses}`} />
      <MiNorvaleCard
        isAuth
        onButtonPress={press}
        containerStyle={{ marginBottom: spacing.large }}
      />
      <MiNorvaleCard isAuth={false} onButtonPress={press} />
      <Button
        text="Comparar niveles"
        onPress={() => showModal(comparison)}
        style={{ marginTop: spacing.large }}
      />
    </>
  );
}
