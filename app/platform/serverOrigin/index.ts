import { phoneOS } from "@/platform/device";
import type { ServerOrigin } from "@/platform/serverOrigin/types";

const sandbox = process.env.EXPO_PUBLIC_SANDBOX_ORIGIN ?? "";

/** An Android emulator reaches the computer at 10.0.2.2: its localhost is the emulator itself. */
export const serverOrigin: ServerOrigin =
  phoneOS === "android" ? sandbox.replace("//localhost", "//10.0.2.2") : sandbox;
