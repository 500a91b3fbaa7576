import { useRef } from "react";
import { StyleSheet, TouchableOpacity } from "react-native";
import { Menu, MenuOptions, MenuTrigger } from "react-native-popup-menu";
import { Icon } from "@/components/base/Icon";
import { Text } from "@/components/base/Text";
import type { ListActions } from "@/screens/lists/main/useShopListMainScreen";
import type { ShoppingList } from "@/services/lists/types";
import { translate } from "@/texts/translate";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";
import { useBackAction } from "@/utils/useBackAction";

const { blue100, grey200, grey900 } = colors.palette;
const TEXTS = "shopList.shopListMainScreen.options";

const OPTIONS = [
  { action: "rename", icon: "edit", tx: `${TEXTS}.updateName` },
  { action: "complete", icon: "snackbarCheck", tx: `${TEXTS}.updateProductState` },
  { action: "remove", icon: "trash", tx: `${TEXTS}.delete` },
] as const;

/** Everybody sees all options; who may not use one is told so when they choose it. */
export function OptionsMenu({ list, actions }: { list: ShoppingList; actions: ListActions }) {
  const menu = useRef<Menu>(null);

  useBackAction(() => {
    if (!menu.current?.isOpen()) return false;
    menu.current.close();
    return true;
  });

  function choose(action: keyof ListActions) {
    menu.current?.close();
    actions[action](list);
  }

  return (
    <Menu ref={menu}>
      <MenuTrigger
        customStyles={{
          TriggerTouchableComponent: TouchableOpacity,
          triggerTouchable: {
            activeOpacity: 0.7,
            accessibilityRole: "button",
            accessibilityLabel: translate(`${TEXTS}.open`, { name: list.name }),
          },
        }}
      >
        <Icon icon="more" size={24} color={blue100} containerStyle={styles.dots} />
      </MenuTrigger>
      <MenuOptions optionsContainerStyle={styles.menu}>
        {OPTIONS.map(({ action, icon, tx }) => (
          <TouchableOpacity
            key={action}
            activeOpacity={0.7}
            accessibilityRole="button"
            onPress={() => choose(action)}
            style={styles.option}
          >
            <Icon icon={icon} size={20} color={blue100} />
            <Text tx={tx} size="xs" style={styles.label} />
          </TouchableOpacity>
        ))}
      </MenuOptions>
    </Menu>
  );
}

const styles = StyleSheet.create({
  dots: { padding: spacing.small, transform: [{ rotate: "90deg" }] },
  menu: {
    marginTop: spacing.semiHuge,
    paddingVertical: spacing.tiny,
    borderWidth: 1,
    borderColor: grey200,
    borderRadius: spacing.extraSmall,
  },
  option: {
    height: spacing.semiHugeXl,
    flexDirection: "row",
    alignItems: "center",
    gap: spacing.small,
    paddingHorizontal: spacing.medium,
  },
  label: { color: grey900 },
});
