import { StyleSheet, View } from "react-native";
import { Icon } from "@/components/base/Icon";
import { Text } from "@/components/base/Text";
import { getFormattedDate } from "@/components/tracking/times";
import { clipboard } from "@/platform/clipboard";
import { textStyles } from "@/screens/tracking/textStyles";
import { translate } from "@/texts/translate";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";
import { typography } from "@/theme/typography";

export function OrderHeading({ orderId, creationDate }: { orderId: string; creationDate: string }) {
  const date = getFormattedDate(creationDate);
  return (
    <View>
      {!!date.day && (
        <Text tx="tracking.orderDate" txOptions={date} style={[textStyles.body, styles.date]} />
      )}
      <Text role="heading" aria-level={2} tx="tracking.followOrder" style={styles.title} />
      <View style={styles.row}>
        <Text tx="tracking.orderId" txOptions={{ orderId }} style={textStyles.body} />
        <Icon
          icon="copy"
          size={16}
          color={colors.palette.blue100}
          accessibilityLabel={translate("tracking.copyOrderId")}
          containerStyle={styles.copy}
          onPress={() => clipboard.write(orderId)}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  date: { textAlign: "center", marginBottom: spacing.medium },
  title: typography.styles.h4("", colors.palette.blue300),
  row: { flexDirection: "row", alignItems: "center" },
  copy: { padding: spacing.smallLarge, marginVertical: -spacing.extraSmall },
});
