import { useEffect, useEffectEvent, useState } from "react";
import { Config } from "@/config/Config";
import { isRestorable } from "@/navigation/restore";
import type { RouteTree } from "@/routes/ref";

type Storage = {
  load(key: string): Promise<unknown>;
  save(key: string, value: unknown): Promise<unknown>;
};

export function useNavigationPersistence(storage: Storage, key: string) {
  const restores = Config.persistNavigation === "always" || Config.persistNavigation === "prod";
  const [isRestored, setIsRestored] = useState(!restores);
  const [initialNavigationState, setInitialNavigationState] = useState<RouteTree>();

  async function loadState() {
    const saved = await storage.load(key);
    return isRouteTree(saved) && isRestorable(saved) ? saved : undefined;
  }

  async function restoreState() {
    setInitialNavigationState(await loadState().catch(() => undefined));
    setIsRestored(true);
  }

  const start = useEffectEvent(() => {
    if (restores) restoreState();
  });
  useEffect(() => start(), []);

  function onNavigationStateChange(state: RouteTree | undefined) {
    storage.save(key, state);
  }

  return { initialNavigationState, onNavigationStateChange, restoreState, isRestored };
}

function isRouteTree(value: unknown): value is RouteTree {
  return typeof value === "object" && value !== null && "routes" in value;
}
