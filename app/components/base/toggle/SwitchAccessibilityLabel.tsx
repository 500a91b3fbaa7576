import { type ColorValue, StyleSheet, View } from "react-native";
import { Icon } from "@/components/base/Icon";

type Props = { on: boolean; mode: "text" | "icon"; color: ColorValue };

/** Shows by a shape, not only by colour, whether the switch is on. */
export function SwitchAccessibilityLabel({ on, mode, color }: Props) {
  return (
    <View style={[styles.slot, on ? styles.onSlot : styles.offSlot]}>
      {mode === "icon" && (
        <Icon icon={on ? "view" : "hidden"} size={14} style={{ tintColor: color }} />
      )}
      {mode === "text" &&
        (on ? (
          <View style={[styles.bar, { backgroundColor: color }]} />
        ) : (
          <View style={[styles.ring, { borderColor: color }]} />
        ))}
    </View>
  );
}

const styles = StyleSheet.create({
  slot: {
    position: "absolute",
    width: "40%",
    height: "100%",
    alignItems: "center",
    justifyContent: "center",
  },
  onSlot: { start: "5%" },
  offSlot: { end: "5%" },
  bar: { width: 2, height: 12 },
  ring: { width: 12, height: 12, borderRadius: 6, borderWidth: 2 },
});
