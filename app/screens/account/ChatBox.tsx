import { type RouteProp, useNavigation, useRoute } from "@react-navigation/native";
import { NVLHeaderWrapper } from "@/components/nvl/header/NVLHeaderWrapper";
import type { AppNavigation } from "@/navigation/params";
import type { AccountGuestRoutes } from "@/navigation/params/account";
import { BotmakerWebchat } from "@/screens/account/chat/BotmakerWebchat";
import { backToFirstTab } from "@/utils/backToFirstTab";
import { useBackAction } from "@/utils/useBackAction";

/** A tab of the stores, and a screen of its own for those who register by chat. */
export function ChatBox() {
  const { params } = useRoute<RouteProp<AccountGuestRoutes, "ChatBox">>();
  const navigation = useNavigation<AppNavigation>();
  const backAction = () =>
    params?._isFromRegistration ? navigation.navigate("Welcome") : backToFirstTab(navigation);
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
