import { StyleSheet } from "react-native";
import { NVLButton, type NVLButtonProps } from "@/components/nvl/NVLButton";

export function SheetButton({ style, ...others }: NVLButtonProps) {
  return <NVLButton {...others} style={[styles.wide, style]} />;
}

const styles = StyleSheet.create({ wide: { width: "100%" } });
