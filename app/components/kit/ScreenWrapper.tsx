import type { ReactNode } from "react";
import { StatusBar } from "react-native";
import { SafeArea } from "@/components/kit/SafeArea";

export function ScreenWrapper({ children }: { children?: ReactNode }) {
  return (
    <SafeArea>
      <StatusBar barStyle="dark-content" />
      {children}
    </SafeArea>
  );
}
