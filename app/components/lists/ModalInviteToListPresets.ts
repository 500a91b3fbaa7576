import type { IconName } from "@/components/base/Icon";
import type { MODAL_INVITE_TO_LIST_STEPS } from "@/config/constants/shoppingLists";
import type { TextKey } from "@/texts/translate";

const BACKGROUND: number = require("@/assets/images/ImageBackgroundIcons.svg");
const NOTHING_FOUND: number = require("@/assets/images/EmptyState.svg");

export type InviteStep =
  (typeof MODAL_INVITE_TO_LIST_STEPS)[keyof typeof MODAL_INVITE_TO_LIST_STEPS];

export type InvitePreset = {
  image: number;
  icon: IconName;
  title: TextKey;
  subtitle: TextKey;
  subtitleInput?: TextKey;
  buttonText: TextKey;
  cancelButton: TextKey;
};

const preset = (step: InviteStep, icon: IconName, image = BACKGROUND): InvitePreset => ({
  image,
  icon,
  title: `shoppingList.modals.${step}.title`,
  subtitle: `shoppingList.modals.${step}.subtitle`,
  buttonText: `shoppingList.modals.${step}.buttonText`,
  cancelButton: `shoppingList.modals.${step === "error" ? "pendingInvitation" : step}.cancelButton`,
});

export const ModalInviteToListPresets: Record<InviteStep, InvitePreset> = {
  addMember: {
    ...preset("addMember", "user"),
    subtitleInput: "shoppingList.modals.addMember.subtitleInput",
  },
  notFound: preset("notFound", "user", NOTHING_FOUND),
  confirm: preset("confirm", "user"),
  selfInvite: preset("selfInvite", "alertTriangle"),
  alreadyInList: preset("alreadyInList", "alertTriangle"),
  pendingInvitation: preset("pendingInvitation", "alertTriangle"),
  max_user_list: preset("max_user_list", "alertTriangle"),
  error: preset("error", "user", NOTHING_FOUND),
};
