import type { ReactNode } from "react";
import { StatusBar } from "react-native";
import { SafeArea } from "@/components/kit/SafeArea";

/** The PLP is the product list. Its search and its filters have the same frame. */
export function LayoutPLP({ children }: { children: ReactNode }) {
  return (
    <SafeArea>
      <StatusBar barStyle="dark-content" />
      {children}
    </SafeArea>
  );
}
