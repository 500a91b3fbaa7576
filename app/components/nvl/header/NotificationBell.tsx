import { Pressable, StyleSheet, View } from "react-native";
import { Icon, type IconName } from "@/components/base/Icon";
import { translate } from "@/texts/translate";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";

const { palette } = colors;

type Props = { icon: IconName; isOnlineShop: boolean; unreadCount?: number; onPress: () => void };

export function NotificationBell({ icon, isOnlineShop, unreadCount = 0, onPress }: Props) {
  const hasUnread = unreadCount > 0;
  const label = hasUnread
    ? translate("customHeader.unreadNotifications", { count: unreadCount })
    : translate("customHeader.notifications");
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={label}
      hitSlop={spacing.extraSmall}
      onPress={onPress}
      style={styles.disc}
    >
      <Icon icon={icon} size={20} color={isOnlineShop ? palette.blue500 : palette.purple300} />
      {hasUnread && <View style={styles.dot} />}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  disc: {
    width: 32,
    height: 32,
    borderRadius: 16,
    alignItems: "center",
    justifyContent: "center",
    backgroundColor: palette.neutral100,
  },
  dot: {
    position: "absolute",
    top: 0,
    right: 0,
    width: 8,
    height: 8,
    borderRadius: 4,
    backgroundColor: palette.red200,
  },
});
