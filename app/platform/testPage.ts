import type { LoggedEvent } from "@/platform/analytics/types";
import type { AppStateName } from "@/platform/appState/types";
import type { BackHandler } from "@/platform/backButton/types";
import type { PhoneOS } from "@/platform/device/types";
import type { PermissionAnswer } from "@/platform/permission";
import type { Position } from "@/platform/position/types";
import type { PushMessage } from "@/platform/push/types";

type PushArrival = "foreground" | "background" | "opened";

/** `phoneOS`, `launchMessage` and `androidApiLevel` must be set before the page loads. */
type TestPageStart = {
  phoneOS?: PhoneOS;
  launchMessage?: PushMessage;
  cameraAnswer?: PermissionAnswer;
  position?: Position;
  storageAnswer?: PermissionAnswer;
  androidApiLevel?: number;
};

/** The global `norvaleTest` plays the phone around the browser app. */
type TestPage = TestPageStart & {
  back(): void;
  appState(state: AppStateName): void;
  link(url: string): void;
  push(message: PushMessage, how: PushArrival): void;

  events: LoggedEvent[];
  crashLog: string[];
  /** Addresses that the app opened outside itself. */
  opened: string[];
  /** Times at which a phone would have closed the app. */
  exits: number[];
};

declare global {
  var norvaleTest: TestPageStart | TestPage | undefined;
}

export const pageListeners = {
  back: new Set<BackHandler>(),
  appState: new Set<(state: AppStateName) => void>(),
  link: new Set<(url: string) => void>(),
  push: {
    foreground: new Set<(message: PushMessage) => void>(),
    background: new Set<(message: PushMessage) => void>(),
    opened: new Set<(message: PushMessage) => void>(),
  },
};

function tell<Value>(listeners: Set<(value: Value) => void>, value: Value) {
  for (const listener of [...listeners]) listener(value);
}

function pressBack() {
  const newestFirst = [...pageListeners.back].reverse();
  if (!newestFirst.some((handler) => handler())) testPage.exits.push(Date.now());
}

export const testPage: TestPage = Object.assign(globalThis.norvaleTest ?? {}, {
  back: pressBack,
  appState: (state: AppStateName) => tell(pageListeners.appState, state),
  link: (url: string) => tell(pageListeners.link, url),
  push: (message: PushMessage, how: PushArrival) => tell(pageListeners.push[how], message),
  events: [],
  crashLog: [],
  opened: [],
  exits: [],
});
globalThis.norvaleTest = testPage;
