import { showErrorToast, showingToast } from "@/components/kit/toasts";
import type { Outcome } from "@/store/branches/pricedList.thunks";
import { translate } from "@/texts/translate";

export function tellFailure(outcome: Outcome | null) {
  if (outcome === "not-found") return showingToast("error", "pricedList.toast.itemNotFound");
  if (outcome !== "failed" && outcome !== "refused" && outcome !== "no-position") return;
  showErrorToast({ text: translate("emptyStateComponent.error.heading") });
}
