import { useNavigationState } from "@react-navigation/native";
import type { ReactNode } from "react";
import { Platform, StyleSheet, View } from "react-native";

type Props = { routeKey: string; children: ReactNode };

/** Phones put away the tabs that are not open; a browser would go on painting them underneath. */
export function TabScene({ routeKey, children }: Props) {
  const isOpen = useNavigationState(({ routes, index }) => routes[index]?.key === routeKey);
  return <View style={isOpen ? styles.open : styles.closed}>{children}</View>;
}

const styles = StyleSheet.create({
  open: { flex: 1 },
  // Unlike `display: "none"`, this keeps every size and scroll position.
  closed: { flex: 1, ...Platform.select({ web: { contentVisibility: "hidden" } }) },
});
