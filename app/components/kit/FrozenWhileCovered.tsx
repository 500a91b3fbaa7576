import { useIsFocused } from "@react-navigation/native";
import { type ReactNode, Suspense, use, useState } from "react";
import { Platform } from "react-native";

/**
 * For a long list. In browsers a covered screen has no size, and a list that measured its rows
 * there could lose its scroll position. A suspended list keeps its state and measures nothing.
 */
export function FrozenWhileCovered({ children }: { children: ReactNode }) {
  const isFrozen = !useIsFocused() && Platform.OS === "web";
  // Each list has its own promise: a shared promise, which never resolves, would keep every list
  // that waited for it in memory.
  const [never] = useState(() => new Promise<never>(() => {}));
  return (
    <Suspense>
      {isFrozen && <Wait until={never} />}
      {children}
    </Suspense>
  );
}

function Wait({ until }: { until: Promise<never> }) {
  return use(until);
}
