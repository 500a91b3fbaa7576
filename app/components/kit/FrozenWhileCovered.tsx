import { useIsFocused } from "@react-navigation/native";
import { type ReactNode, Suspense, use } from "react";
import { Platform } from "react-native";

const NEVER = new Promise<never>(() => {});

/**
 * For a long list. In a browser a covered screen has no size: a list that measured its rows
 * then would lose its place. Suspended, it keeps its state and measures nothing.
 */
export function FrozenWhileCovered({ children }: { children: ReactNode }) {
  const isFrozen = !useIsFocused() && Platform.OS === "web";
  return (
    <Suspense>
      {isFrozen && <Wait />}
      {children}
    </Suspense>
  );
}

function Wait() {
  return use(NEVER);
}
