import { LinearGradient } from "expo-linear-gradient";
import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";
import { useAppSelector } from "@/store/hooks";
import { colors } from "@/theme/colors";
import { fromLeft } from "@/theme/gradients";

const { blue100, blue500, purple500, purple550, red50 } = colors.palette;

const faceColors = { ecommerce: [blue500, blue100], branches: [purple500, purple550] } as const;
const plainColors = [red50, red50] as const;

type Props = { subHeaderChildren?: ReactNode; hasEcommerceSwitch?: boolean };

/** The coloured band that continues a screen's header. */
export function SubHeaderContainer({ subHeaderChildren, hasEcommerceSwitch = false }: Props) {
  const face = useAppSelector((state) => state.ecommerce.btnSelectionSwitch);
  return (
    <LinearGradient
      colors={hasEcommerceSwitch ? faceColors[face] : plainColors}
      {...fromLeft}
      style={styles.band}
    >
      <View style={styles.content}>{subHeaderChildren}</View>
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  band: {
    height: 76,
    top: -22,
    justifyContent: "flex-end",
    overflow: "hidden",
    borderBottomLeftRadius: 22,
    borderBottomRightRadius: 22,
  },
  content: { height: 85, flexShrink: 0, justifyContent: "center" },
});
