import type { ReactNode } from "react";
import { StatusBar } from "react-native";
import { SafeArea } from "@/components/kit/SafeArea";

/** The white frame of the product list, its search and its filters. */
export function LayoutPLP({ children }: { children: ReactNode }) {
  return (
    <SafeArea>
      <StatusBar barStyle="dark-content" />
      {children}
    </SafeArea>
  );
}
