import { useState } from "react";
import { Text } from "@/components/base/Text";
import { MiNorvaleCard } from "@/components/nvl/cards/MiNorvaleCard";
import { spacing } from "@/theme/spacing";

export function LoyaltyCard() {
  const [presses, setPresses] = useState(0);
  const press = () => setPresses(presses + 1);
  return (
    <>
      <Text text={`Toques: ${presses}`} />
      <MiNorvaleCard
        isAuth
        onButtonPress={press}
        containerStyle={{ marginBottom: spacing.large }}
      />
      <MiNorvaleCard isAuth={false} onButtonPress={press} />
    </>
  );
}
