import type { ReactNode } from "react";
import { StatusBar } from "react-native";
import { SafeArea } from "@/components/kit/SafeArea";

/** PLP stands for the product list. */
export function LayoutPLP({ children }: { children: ReactNode }) {
  return (
    <SafeArea>
      <StatusBar barStyle="dark-content" />
      {children}
    </SafeArea>
  );
}
