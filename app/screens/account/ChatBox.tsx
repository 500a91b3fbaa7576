import { type RouteProp, useNavigation, useRoute } from "@react-navigation/native";
import { NVLHeaderWrapper } from "@/components/nvl/header/NVLHeaderWrapper";
import type { AppNavigation } from "@/navigation/params";
import type { AccountGuestRoutes, AccountTabs } from "@/navigation/params/account";
import { BotmakerWebchat } from "@/screens/account/chat/BotmakerWebchat";
import { backToFirstTab } from "@/utils/backToFirstTab";
import { useBackAction } from "@/utils/useBackAction";

export function ChatBox() {
  const { name, params } =
    useRoute<RouteProp<AccountTabs & AccountGuestRoutes, "Chat" | "ChatBox">>();
  const navigation = useNavigation<AppNavigation>();

  function backAction() {
    if (params?._isFromRegistration) navigation.navigate("Welcome");
    else if (name === "Chat") backToFirstTab(navigation);
    else navigation.goBack();
  }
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
