import { type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { Text } from "@/components/base/Text";
import { InvitationState, type ListMember } from "@/services/lists/types";
import { colors } from "@/theme/colors";

export const AVATAR_SIZE = 32;

export function MemberAvatar({
  member,
  style,
}: {
  member: ListMember;
  style?: StyleProp<ViewStyle>;
}) {
  const [initial] = member.name;
  const isPending = member.stateInv === InvitationState.PENDING;
  return (
    <View aria-hidden style={[styles.circle, isPending && styles.pending, style]}>
      <Text text={initial} weight="medium" style={styles.letter} />
    </View>
  );
}

const styles = StyleSheet.create({
  circle: {
    width: AVATAR_SIZE,
    height: AVATAR_SIZE,
    alignItems: "center",
    justifyContent: "center",
    borderRadius: AVATAR_SIZE / 2,
    backgroundColor: colors.palette.blue700,
  },
  pending: { backgroundColor: colors.palette.neutral400 },
  letter: { color: colors.background },
});
