import { StyleSheet, View } from "react-native";
import { Icon } from "@/components/base/Icon";
import { Text } from "@/components/base/Text";
import { Constants } from "@/config/constants/Constants";
import { MemberAvatar } from "@/screens/lists/members/MemberAvatar";
import { InvitationState, type ListMember } from "@/services/lists/types";
import { translate } from "@/texts/translate";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";

const { palette } = colors;
const TEXTS = "shopListScreen.members";

type OnDelete = { onDelete?: (member: ListMember) => void };

export function MemberList({ members, onDelete }: { members: ListMember[] } & OnDelete) {
  return (
    <>
      {members.map((member) => (
        <MemberRow key={member.userId} member={member} onDelete={onDelete} />
      ))}
      <Text tx="shopListScreen.helperInfo.limitMessage" size="xxs" style={styles.limit} />
    </>
  );
}

function MemberRow({ member, onDelete }: { member: ListMember } & OnDelete) {
  const isPending = member.stateInv === InvitationState.PENDING;
  const isRejected = member.stateInv === InvitationState.REJECTED;
  const isAdmin = member.role === Constants.ADMIN;
  return (
    <View style={styles.row}>
      <MemberAvatar member={member} style={isRejected && styles.ring} />
      <View accessible style={styles.texts}>
        {isPending && <Text tx={`${TEXTS}.states.pending`} size="xxs" style={styles.pending} />}
        {isRejected && <Text tx={`${TEXTS}.states.rejected`} size="xxs" style={styles.rejected} />}
        <Text
          text={member.name}
          size="xs"
          numberOfLines={1}
          style={isPending ? styles.pendingName : styles.name}
        />
      </View>
      {isAdmin && <Text tx={`${TEXTS}.admin`} size="xxs" style={styles.badge} />}
      {!isAdmin && onDelete && (
        <Icon
          icon="trash"
          size={17}
          color={palette.darkGrey100}
          accessibilityLabel={translate(`${TEXTS}.delete`, { name: member.name })}
          onPress={() => onDelete(member)}
          containerStyle={styles.trash}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: spacing.semiHugeXl,
    flexDirection: "row",
    alignItems: "center",
    gap: spacing.extraSmall,
  },
  ring: { borderWidth: 1, borderColor: palette.red100 },
  texts: { flex: 1 },
  pending: { color: palette.orange100 },
  rejected: { color: palette.red200 },
  name: { color: palette.grey900 },
  pendingName: { color: palette.neutral500 },
  badge: {
    overflow: "hidden",
    paddingVertical: spacing.micro,
    paddingHorizontal: spacing.extraSmall,
    borderRadius: spacing.small,
    color: palette.grey800,
    backgroundColor: palette.lightBlue100,
  },
  limit: { marginTop: spacing.tiny },
  trash: { padding: 13.5, marginRight: -spacing.extraSmall },
});
