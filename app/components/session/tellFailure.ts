import { showGenericErrorToast } from "@/components/kit/toasts";

type Outcome = { meta: { requestStatus: "fulfilled" | "rejected" }; payload?: unknown };

/** Returns whether a request has failed. */
export function tellFailure({ meta, payload }: Outcome): boolean {
  if (meta.requestStatus === "fulfilled") return false;
  // `payload` is null if a logout or a newer login has made the request pointless.
  if (payload !== null) showGenericErrorToast();
  return true;
}
