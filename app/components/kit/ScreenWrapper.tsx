import type { ReactNode } from "react";
import { StatusBar, StyleSheet } from "react-native";
import { SafeAreaView } from "react-native-safe-area-context";
import { colors } from "@/theme/colors";

export function ScreenWrapper({ children }: { children?: ReactNode }) {
  return (
    <SafeAreaView style={styles.page}>
      <StatusBar barStyle="dark-content" />
      {children}
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.palette.neutral100 },
});
