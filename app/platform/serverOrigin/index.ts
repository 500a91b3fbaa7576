import { phoneOS } from "@/platform/device";
import type { ServerOrigin } from "@/platform/serverOrigin/types";

const sandbox = process.env.EXPO_PUBLIC_SANDBOX_ORIGIN ?? "";

/** An Android emulator has a localhost of its own and knows the computer's by this number. */
export const serverOrigin: ServerOrigin =
  phoneOS === "android" ? sandbox.replace("//localhost", "//10.0.2.2") : sandbox;
