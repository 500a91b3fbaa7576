import { StyleSheet, View } from "react-native";
import { Icon } from "@/components/base/Icon";
import { Text } from "@/components/base/Text";
import { pageStyles } from "@/screens/account/pageStyles";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";

export function OlderTicketsHint({ title }: { title?: string }) {
  return (
    <View style={styles.box}>
      <Icon icon="info" size={20} color={colors.palette.blue100} />
      <View style={pageStyles.fill}>
        {title && <Text size="xs" weight="bold" text={title} style={pageStyles.dark} />}
        <Text size="xxs" tx="filterTicketScreen.message" style={pageStyles.dark} />
        <Text
          selectable
          size="xxs"
          weight="bold"
          tx="filterTicketScreen.emailNVL"
          style={pageStyles.dark}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: "row",
    gap: spacing.extraSmall,
    padding: spacing.small,
    borderRadius: spacing.extraSmall,
    backgroundColor: colors.palette.grey100,
  },
});
