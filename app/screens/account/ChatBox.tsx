import { type RouteProp, useRoute } from "@react-navigation/native";
import { NVLHeaderWrapper } from "@/components/nvl/header/NVLHeaderWrapper";
import type { AccountGuestRoutes } from "@/navigation/params/account";
import { navigate } from "@/navigation/ref";
import { BotmakerWebchat } from "@/screens/account/chat/BotmakerWebchat";
import { useBackToTab } from "@/screens/account/useBackToTab";
import { useBackAction } from "@/utils/useBackAction";

function backToWelcome() {
  navigate("Welcome");
}

/** A tab of the stores, and a screen of its own for those who register by chat. */
export function ChatBox() {
  const { params } = useRoute<RouteProp<AccountGuestRoutes, "ChatBox">>();
  const backToFirstTab = useBackToTab("FooterHome");
  const backAction = params?._isFromRegistration ? backToWelcome : backToFirstTab;
  useBackAction(backAction);

  return (
    <NVLHeaderWrapper
      titleTx="chatBoxScreen.firstTitle"
      leftIcon="caretLeft"
      onLeftPress={backAction}
      disableScroll
    >
      <BotmakerWebchat />
    </NVLHeaderWrapper>
  );
}
