import { useNavigation } from "@react-navigation/native";
import { useForm } from "react-hook-form";
import { showingToast } from "@/components/kit/toasts";
import type { FeedbackTab } from "@/screens/account/feedback/feedbackTabs";
import { sendFeedbackForm } from "@/services/account/FeedbackApi";
import type { FeedbackValues } from "@/services/account/types";
import { useAppSelector } from "@/store/hooks";
import { analyticsEvent } from "@/utils/analytics";
import { useSingleRun } from "@/utils/useSingleRun";

export function useFeedback(tab: FeedbackTab, onSent: () => void) {
  const navigation = useNavigation();
  const user = useAppSelector((state) => state.user.user);
  const { control, handleSubmit, setFocus } = useForm<FeedbackValues>({
    defaultValues: {
      fullName: [user?.nombre, user?.apellido].filter(Boolean).join(" "),
      phoneNumber: String(user?.telefono ?? ""),
      emailFrom: user?.email ?? "",
      comment: "",
    },
  });
  const { isRunning: isFeedbackLoading, run } = useSingleRun();

  async function sendFeedback(values: FeedbackValues) {
    analyticsEvent(tab.event);
    try {
      await sendFeedbackForm({ ...values, feedbackType: tab.key });
    } catch {
      return showingToast("error", "feedbackScreen.errorMessageToast");
    }
    showingToast("success", "feedbackScreen.successMessageToast");
    if (navigation.isFocused()) onSent();
  }

  const send = () => handleSubmit((values) => run(() => sendFeedback(values)))();
  return { control, setFocus, isFeedbackLoading, send };
}
