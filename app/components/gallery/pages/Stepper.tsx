import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { Button } from "@/components/base/Button";
import { Text } from "@/components/base/Text";
import { Stepper as Steps } from "@/components/nvl/cards/Stepper";
import { StepperList } from "@/components/nvl/cards/StepperList";
import { spacing } from "@/theme/spacing";

const presets = ["scanner", "favorite", "cupons"] as const;

const items = [
  {
    title: "Creá tu lista",
    description: "Sumá los productos y <custom>compartila</custom> con quien quieras.",
    image: require("@/assets/images/shop.svg"),
  },
  {
    title: "Un título largo que no entra en un solo renglón del teléfono",
    description:
      "Una descripción larga: <custom>hasta cinco personas</custom> ven la lista, agregan productos, los tachan cuando los compran y saben cuánto falta para llegar a los $ 9.999.999,99.",
    image: require("@/assets/images/moneyGirl.svg"),
  },
  { title: "Listo", description: "A comprar.", image: require("@/assets/images/happyGirl.svg") },
];

export function Stepper() {
  const [preset, setPreset] = useState(0);
  const [ends, setEnds] = useState(0);
  const name = presets[preset % presets.length];
  return (
    <>
      <Button text={`Pasos de ${name}`} onPress={() => setPreset(preset + 1)} />
      <View style={styles.stepper}>
        <Steps key={name} preset={name} onPressEndButton={() => setEnds(ends + 1)} />
      </View>
      <Text text={`Finales: ${ends}`} />
      <StepperList items={items} />
      <StepperList items={items.map((item) => ({ ...item, tipText: "Tip " }))} />
    </>
  );
}

const styles = StyleSheet.create({ stepper: { height: 480, marginHorizontal: -spacing.medium } });
