import { useState } from "react";
import { StyleSheet, TouchableOpacity, View } from "react-native";
import { Icon } from "@/components/base/Icon";
import { Text } from "@/components/base/Text";
import { useModal } from "@/components/kit/useModal";
import { Constants } from "@/config/constants/Constants";
import { LIST_LIMITS } from "@/config/constants/shoppingLists";
import { ConfirmRemoval } from "@/screens/lists/ConfirmRemoval";
import { ModalInviteToList } from "@/screens/lists/invite/ModalInviteToList";
import { MemberList } from "@/screens/lists/members/MemberList";
import { MembersHeaderButton } from "@/screens/lists/members/MembersHeaderButton";
import { PreviewAvatars } from "@/screens/lists/members/PreviewAvatars";
import type { ListMember } from "@/services/lists/types";
import { useAppSelector } from "@/store/hooks";
import { deleteMemberAction } from "@/store/lists/members.thunks";
import type { UserInfo } from "@/store/lists/shopList";
import { translate } from "@/texts/translate";
import { colors } from "@/theme/colors";
import { shadows } from "@/theme/shadows";
import { spacing } from "@/theme/spacing";

const { grey900, neutral200 } = colors.palette;

type Props = { listId: string; userInfo: UserInfo | null };

export function MembersHeader({ listId, userInfo }: Props) {
  const isAdmin = userInfo?.userRole === Constants.ADMIN;
  const { showModal, hideModal } = useModal();
  const members = useAppSelector((state) => state.shopList.memberList);
  const [showMembers, setShowMembers] = useState(false);

  function askToDelete({ userId, name }: ListMember) {
    showModal(
      <ConfirmRemoval
        preset="deleteShopMemberFromList"
        secondaryText={translate("shopListScreen.members.modalMessage.warningMessage", {
          "member.name": name,
        })}
        removal={deleteMemberAction(listId, userId)}
        successText={translate("shopListScreen.deleteMemberSuccesToast", { name })}
        failureText={translate("shopListScreen.errorDeleteMemberToast", { name })}
      />,
    );
  }

  return (
    <View style={styles.card}>
      <View style={styles.header}>
        <TouchableOpacity
          activeOpacity={0.7}
          accessibilityRole="button"
          aria-expanded={showMembers}
          onPress={() => setShowMembers(!showMembers)}
          style={styles.toggle}
        >
          <Text tx="shopListScreen.members.title" weight="medium" style={styles.title} />
          <Icon
            icon="caretDown"
            size={20}
            color={grey900}
            containerStyle={showMembers && styles.turned}
          />
        </TouchableOpacity>
        {isAdmin && (
          <MembersHeaderButton
            disabled={members.length >= LIST_LIMITS.MEMBERS}
            onPress={() => showModal(<ModalInviteToList listId={listId} onClose={hideModal} />)}
          />
        )}
      </View>
      {showMembers ? (
        <MemberList members={members} onDelete={isAdmin ? askToDelete : undefined} />
      ) : (
        <PreviewAvatars members={members} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    ...shadows.softMini,
    marginBottom: spacing.medium,
    paddingTop: spacing.tiny,
    paddingBottom: spacing.small,
    paddingHorizontal: spacing.small,
    borderWidth: 1,
    borderColor: neutral200,
    borderRadius: spacing.extraSmall,
    backgroundColor: colors.background,
  },
  header: { flexDirection: "row", alignItems: "center", gap: spacing.small },
  toggle: {
    flex: 1,
    height: spacing.semiHugeXl,
    flexDirection: "row",
    alignItems: "center",
    gap: spacing.tiny,
  },
  title: { color: grey900 },
  turned: { transform: [{ rotate: "180deg" }] },
});
