import { StyleSheet, TouchableOpacity, View } from "react-native";
import { Icon } from "@/components/base/Icon";
import { Text } from "@/components/base/Text";
import { Constants } from "@/config/constants/Constants";
import { useShopListModalActions } from "@/screens/lists/detail/useShopListModalActions";
import { useShopListProducts } from "@/screens/lists/detail/useShopListProducts";
import { IconWithText } from "@/screens/lists/IconWithText";
import type { UserInfo } from "@/store/lists/shopList";
import { translate } from "@/texts/translate";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";

const { blue100, blue200, lightBlue300 } = colors.palette;

type Props = { listId: string; userInfo: UserInfo | null };

export function StatusBar({ listId, userInfo }: Props) {
  const { handleDeleteList } = useShopListModalActions(listId);
  const { pendingItems, totalItems } = useShopListProducts();

  return (
    <View style={styles.bar}>
      <IconWithText
        text={translate("shopListScreen.pending", { pendingItems, totalItems })}
        color={blue200}
        style={styles.counter}
      />
      {userInfo?.userRole === Constants.ADMIN && (
        <TouchableOpacity
          activeOpacity={0.7}
          accessibilityRole="button"
          onPress={handleDeleteList}
          style={styles.clear}
        >
          <Icon icon="trash" size={16} color={blue100} />
          <Text tx="shopListScreen.cleanList" size="xs" weight="medium" style={styles.clearText} />
        </TouchableOpacity>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    height: spacing.huge,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
  },
  counter: { backgroundColor: lightBlue300 },
  clear: { alignSelf: "stretch", flexDirection: "row", alignItems: "center", gap: spacing.tiny },
  clearText: { color: blue100 },
});
