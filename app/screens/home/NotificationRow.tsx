import { StyleSheet, TouchableOpacity, View } from "react-native";
import { Icon } from "@/components/base/Icon";
import { Text } from "@/components/base/Text";
import { useDeeplinkingInsideApp } from "@/components/home/useDeeplinkingInsideApp";
import { Events } from "@/config/constants/Events";
import type { Notification } from "@/services/notifications/NotificationApi";
import { translate } from "@/texts/translate";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";
import { analyticsEventParams } from "@/utils/analytics";
import { formatDate } from "@/utils/dates";

const { blue100, grey200, grey900, red200 } = colors.palette;

type Props = { record: Notification & { notRead: boolean } };

export function NotificationRow({ record }: Props) {
  const { deeplinkingProcess } = useDeeplinkingInsideApp();

  function handleOnPushPreess() {
    const { ntf_id, ntf_title, ntf_url, se_path } = record;
    if (!ntf_url && !se_path) return;
    analyticsEventParams(Events.NOTIFICATIONS_LIST_CLICK, {
      nombre_notificacion: ntf_title,
      codigo_identificacion_notificacion: ntf_id,
    });
    deeplinkingProcess(ntf_url, se_path);
  }

  const content = (
    <>
      <Icon icon="bell" size={19} color={blue100} containerStyle={styles.bell} />
      <View style={styles.texts}>
        <Text
          text={record.ntf_title}
          size="xs"
          weight="medium"
          numberOfLines={2}
          style={styles.title}
        />
        <Text text={record.ntf_body} size="xxs" />
      </View>
      <View style={styles.side}>
        <Text text={formatDate(record.ntf_date, "dd/MM")} size="xxs" />
        {record.notRead && (
          <View
            accessible
            role="img"
            aria-label={translate("notificationScreen.unread")}
            style={styles.dot}
          />
        )}
      </View>
    </>
  );

  if (!record.ntf_section && !record.ntf_url) return <View style={styles.row}>{content}</View>;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.5}
      onPress={handleOnPushPreess}
      style={styles.row}
    >
      {content}
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    gap: spacing.small,
    marginHorizontal: spacing.medium,
    paddingVertical: spacing.medium,
    borderBottomWidth: 1,
    borderBottomColor: grey200,
  },
  bell: {
    width: 40,
    height: 40,
    alignItems: "center",
    justifyContent: "center",
    borderWidth: 1,
    borderRadius: 20,
    borderColor: blue100,
  },
  texts: { flex: 1, gap: spacing.micro },
  title: { color: grey900 },
  side: { alignItems: "flex-end", gap: spacing.extraSmall, paddingTop: spacing.micro },
  dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: red200 },
});
