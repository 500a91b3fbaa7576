import { appState } from "@/platform/appState";

const SECOND = 1000;

const listeners = new Set<() => void>();
let timer: ReturnType<typeof setInterval> | undefined;
let stopWatchingApp: (() => void) | undefined;

function tick() {
  for (const listener of listeners) listener();
}

function runWhileSeen() {
  clearInterval(timer);
  if (listeners.size === 0 || appState.current() === "background") return;
  timer = setInterval(tick, SECOND);
  tick();
}

/** Clocks share one timer. It stops while no clock listens or the app is in the background. */
export function onEverySecond(listener: () => void): () => void {
  listeners.add(listener);
  if (listeners.size === 1) {
    stopWatchingApp = appState.onChange(runWhileSeen);
    runWhileSeen();
  }
  return () => {
    listeners.delete(listener);
    if (listeners.size > 0) return;
    stopWatchingApp?.();
    clearInterval(timer);
  };
}
