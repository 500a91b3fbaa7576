import { ScrollView, StyleSheet, View } from "react-native";
import { openProductList } from "@/components/catalog/openProductList";
import { CustomButton } from "@/components/kit/CustomButton";
import { MenuTile } from "@/screens/catalog/megaMenu/MenuTile";
import { departmentOf, isShown } from "@/screens/catalog/megaMenu/menuEntries";
import type { MegaMenuEntry } from "@/services/catalog/types";
import { translate } from "@/texts/translate";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";
import { typography } from "@/theme/typography";

const tints = colors.categoryTints;

export function MenuGrid({ menu }: { menu: MegaMenuEntry }) {
  const everything = departmentOf(menu);
  return (
    <ScrollView style={styles.grid} contentContainerStyle={styles.content}>
      {everything && (
        <CustomButton
          type="textOnly"
          title={translate("megaMenu.viewAll")}
          onPress={() => openProductList(everything)}
          style={styles.viewAll}
          textStyle={styles.viewAllText}
        />
      )}
      <View style={styles.tiles}>
        {menu.menus.map(
          (entry, place) =>
            isShown(entry) && (
              <MenuTile
                key={entry.id}
                entry={entry}
                tint={tints[place % tints.length]}
                onPress={() => openProductList(departmentOf(entry, menu))}
              />
            ),
        )}
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  grid: { flex: 1 },
  content: { paddingHorizontal: spacing.extraSmall, paddingBottom: spacing.medium },
  viewAll: { alignSelf: "flex-end", paddingHorizontal: spacing.extraSmall },
  viewAllText: typography.styles.bodySBold("", colors.palette.blue100),
  tiles: { flexDirection: "row", flexWrap: "wrap" },
});
