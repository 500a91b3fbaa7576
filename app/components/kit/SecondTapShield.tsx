import { useEffect, useState } from "react";
import { StyleSheet, View } from "react-native";

const DOUBLE_TAP_MS = 500;

/** Covers a new screen for a moment: the second half of a double tap was meant for the last one. */
export function SecondTapShield() {
  const [isUp, setIsUp] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setIsUp(false), DOUBLE_TAP_MS);
    return () => clearTimeout(timer);
  }, []);
  return isUp && <View collapsable={false} style={styles.shield} />;
}

const styles = StyleSheet.create({ shield: { ...StyleSheet.absoluteFill, zIndex: 1 } });
