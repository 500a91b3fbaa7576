import { type RouteProp, useRoute } from "@react-navigation/native";
import { StyleSheet } from "react-native";
import { SkeletonPlaceholderModalInviteList } from "@/components/lists/SkeletonPlaceholderModalInviteList";
import { NVLHeaderWrapper } from "@/components/nvl/header/NVLHeaderWrapper";
import type { ListsRoutes } from "@/routes/params/lists";
import { goBack } from "@/routes/ref";
import { InviteStepView } from "@/screens/lists/invite/InviteStepView";
import { useModalInviteToList } from "@/screens/lists/invite/useModalInviteToList";
import { spacing } from "@/theme/spacing";

export function InviteToListScreen() {
  const { params } = useRoute<RouteProp<ListsRoutes, "InviteToListScreen">>();
  const flow = useModalInviteToList({ listId: params?.listId ?? "", onClose: goBack });
  return (
    <NVLHeaderWrapper
      secondary
      titleTx="shoppingList.inviteScreen.title"
      leftIcon="caretLeft"
      onLeftPress={goBack}
      styleChildren={styles.content}
    >
      {flow.loading ? (
        <SkeletonPlaceholderModalInviteList />
      ) : (
        <InviteStepView flow={flow} onClose={goBack} />
      )}
    </NVLHeaderWrapper>
  );
}

const styles = StyleSheet.create({ content: { padding: spacing.large } });
