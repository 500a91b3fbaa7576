import { showGenericErrorToast } from "@/components/kit/toasts";

type Outcome = { meta: { requestStatus: "fulfilled" | "rejected" }; payload?: unknown };

/** Whether a request of the customer's session has failed; then the customer is told to try again. */
export function tellFailure({ meta, payload }: Outcome): boolean {
  if (meta.requestStatus === "fulfilled") return false;
  // Null after a logout or a newer login: nobody waits for this one any more.
  if (payload !== null) showGenericErrorToast();
  return true;
}
