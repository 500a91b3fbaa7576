import { phoneOS } from "@/platform/device";
import type { ServerOrigin } from "@/platform/serverOrigin/types";

const sandbox = process.env.EXPO_PUBLIC_SANDBOX_ORIGIN ?? "";

/** An Android emulator's localhost is the emulator itself; it reaches the computer at 10.0.2.2. */
export const serverOrigin: ServerOrigin =
  phoneOS === "android" ? sandbox.replace("//localhost", "//10.0.2.2") : sandbox;
