import { showErrorToast } from "@/components/kit/toasts";
import { translate } from "@/texts/translate";

/** Says that what the user asked for has failed and may be tried again. */
export function showTryAgain() {
  showErrorToast({
    title: translate("genericErrorText.title"),
    text: translate("genericErrorText.description"),
  });
}
