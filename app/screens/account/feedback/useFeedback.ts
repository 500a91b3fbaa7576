import { useNavigation } from "@react-navigation/native";
import { useRef, useState } from "react";
import { useForm } from "react-hook-form";
import { showingToast } from "@/components/kit/toasts";
import type { FeedbackTab } from "@/screens/account/feedback/feedbackTabs";
import { FeedbackApi } from "@/services/account/FeedbackApi";
import type { FeedbackValues } from "@/services/account/types";
import { useAppSelector } from "@/store/hooks";
import { analyticsEvent } from "@/utils/analytics";

/** The form of one tab, filled in with what the app knows of the user. */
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
  const [isFeedbackLoading, setIsLoading] = useState(false);
  // A second tap can come before the button has given way to the spinner.
  const isSending = useRef(false);

  async function sendFeedback(values: FeedbackValues) {
    if (isSending.current) return;
    isSending.current = true;
    setIsLoading(true);
    analyticsEvent(tab.event);
    const { kind } = await new FeedbackApi().sendFeedback({ ...values, feedbackType: tab.key });
    isSending.current = false;
    setIsLoading(false);
    if (kind !== "ok") return showingToast("error", "feedbackScreen.errorMessageToast");
    showingToast("success", "feedbackScreen.successMessageToast");
    if (navigation.isFocused()) onSent();
  }

  return { control, setFocus, isFeedbackLoading, send: () => handleSubmit(sendFeedback)() };
}
