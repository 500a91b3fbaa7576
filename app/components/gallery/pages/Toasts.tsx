import { useState } from "react";
import { Text } from "@/components/base/Text";
import { CustomButton } from "@/components/kit/CustomButton";
import {
  showErrorToast,
  showInfoToast,
  showingToast,
  showSuccessToast,
  showSuccessToastNVL,
} from "@/components/kit/toasts";

export function Toasts() {
  const [hidden, setHidden] = useState(0);
  return (
    <>
      <CustomButton
        title="Éxito"
        onPress={() =>
          showSuccessToast({
            text: "Agregaste el producto a tu lista",
            onHide: () => setHidden((count) => count + 1),
          })
        }
      />
      <CustomButton
        title="Error, con título"
        onPress={() =>
          showErrorToast({
            title: "No pudimos guardar los cambios",
            text: "Revisá tu conexión y volvé a intentarlo en unos minutos, que tu lista sigue igual.",
          })
        }
      />
      <CustomButton
        title="Con una clave de texto"
        type="outlined"
        onPress={() => showingToast("success", "emptyStateComponent.error.content")}
      />
      <CustomButton
        title="Solo el título"
        type="outlined"
        onPress={() => showSuccessToastNVL({ title: "Listo" })}
      />
      <CustomButton
        title="Información"
        type="outlined"
        onPress={() => showInfoToast({ title: "Información", text: "Con el diseño de base" })}
      />
      <Text>Avisos de éxito que ya se fueron: {hidden}</Text>
    </>
  );
}
