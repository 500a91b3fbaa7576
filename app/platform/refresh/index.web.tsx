import { StyleSheet, View } from "react-native";
import type { RefreshControlComponent } from "@/platform/refresh/types";

/** Like the phone's own control, it takes neither its word nor its look from the app. */
const LABEL = "Actualizar";
const look = { padding: 8, border: 0, background: "none", color: "#575757", cursor: "pointer" };

/** A browser cannot be pulled: a small button above the content does the same. */
export const RefreshControl: RefreshControlComponent = ({ refreshing, onRefresh, children }) => (
  <View style={styles.fill}>
    <button type="button" disabled={refreshing} onClick={() => onRefresh?.()} style={look}>
      {LABEL}
    </button>
    {children}
  </View>
);

const styles = StyleSheet.create({ fill: { flex: 1 } });
