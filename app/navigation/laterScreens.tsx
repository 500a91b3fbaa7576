import { type ReactNode, useEffect, useState } from "react";
import { BrandMark } from "@/components/core/BrandMark";
import { TryAgain } from "@/components/core/TryAgain";
import type { ScreenTable } from "@/navigation/rootRoutes";

let table: ScreenTable | null = null;

/** Returns false if a browser can't fetch the screens. */
export async function loadScreens(): Promise<boolean> {
  try {
    table ??= (await import("@/navigation/screenTable")).screenTable;
    return true;
  } catch (error) {
    console.error("[Navigation] The screens could not be loaded:", error);
    return false;
  }
}

/** To be called only inside `WhenScreensAreLoaded`. */
export function laterScreens(): ScreenTable {
  if (!table) throw new Error("The screens are not loaded yet");
  return table;
}

export function WhenScreensAreLoaded({ children }: { children: ReactNode }) {
  const [state, setState] = useState<"loading" | "loaded" | "failed">(table ? "loaded" : "loading");

  useEffect(() => {
    if (state !== "loading") return;
    loadScreens().then((isLoaded) => setState(isLoaded ? "loaded" : "failed"));
  }, [state]);

  if (state === "failed") return <TryAgain onPress={() => setState("loading")} />;
  return state === "loaded" ? children : <BrandMark isWaiting />;
}
