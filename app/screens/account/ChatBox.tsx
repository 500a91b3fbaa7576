import { type RouteProp, useNavigation, useRoute } from "@react-navigation/native";
import { NVLHeaderWrapper } from "@/components/nvl/header/NVLHeaderWrapper";
import { backToFirstTab } from "@/routes/backToFirstTab";
import type { AppNavigation } from "@/routes/params";
import type { AccountGuestRoutes, AccountTabs } from "@/routes/params/account";
import { BotmakerWebchat } from "@/screens/account/chat/BotmakerWebchat";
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
