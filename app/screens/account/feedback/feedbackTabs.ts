import { Events } from "@/config/constants/Events";
import type { FeedbackType } from "@/services/account/types";
import type { TextKey } from "@/texts/translate";

export type FeedbackTab = { key: FeedbackType; tx: TextKey; event: string };

export const FEEDBACK_TABS: FeedbackTab[] = [
  { key: "app", tx: "feedbackScreen.tabs.app", event: Events.FEEDBACK_APP },
  { key: "norvale", tx: "feedbackScreen.tabs.norvale", event: Events.FEEDBACK_NORVALE },
  { key: "miNorvale", tx: "feedbackScreen.tabs.bank", event: Events.FEEDBACK_FVL },
];
