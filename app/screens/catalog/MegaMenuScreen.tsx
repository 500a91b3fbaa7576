import { type RouteProp, useIsFocused } from "@react-navigation/native";
import { StatusBar, StyleSheet, View } from "react-native";
import { useSafeAreaInsets } from "react-native-safe-area-context";
import { Icon } from "@/components/base/Icon";
import { Text } from "@/components/base/Text";
import { CatalogError } from "@/components/catalog/CatalogError";
import { openProductSearch } from "@/components/catalog/openProductList";
import { GoBackButton } from "@/components/kit/GoBackButton";
import { Spinner } from "@/components/kit/Spinner";
import { useBottomBars } from "@/components/kit/useBottomBars";
import type { CatalogTabs } from "@/routes/params/catalog";
import { goBack } from "@/routes/ref";
import { MenuGrid } from "@/screens/catalog/megaMenu/MenuGrid";
import { MenuSidebar } from "@/screens/catalog/megaMenu/MenuSidebar";
import { isShown } from "@/screens/catalog/megaMenu/menuEntries";
import { useMegaMenu } from "@/screens/catalog/megaMenu/useMegaMenu";
import { translate } from "@/texts/translate";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";
import { typography } from "@/theme/typography";

export function MegaMenuScreen({ route }: { route: RouteProp<CatalogTabs, "MegaMenu"> }) {
  const { top } = useSafeAreaInsets();
  const { tabBar } = useBottomBars();
  return (
    <View style={[styles.screen, { paddingTop: top, paddingBottom: tabBar }]}>
      {useIsFocused() && <StatusBar barStyle="dark-content" />}
      <View style={styles.header}>
        <View style={styles.left}>
          <GoBackButton onBackPress={goBack} />
        </View>
        <Text role="heading" tx="megaMenu.title" style={styles.title} />
        <View style={styles.right}>
          <Icon
            icon="search"
            color={colors.palette.blue100}
            accessibilityLabel={translate("megaMenu.search")}
            onPress={openProductSearch}
            containerStyle={styles.search}
          />
        </View>
      </View>
      <Categories selectedCategoryId={route.params?.selectedCategoryId} />
    </View>
  );
}

function Categories({ selectedCategoryId }: { selectedCategoryId?: string }) {
  const { menus, isLoading, hasFailed, load, active, choose } = useMegaMenu(selectedCategoryId);
  if (!menus && isLoading) return <Spinner />;
  if (!menus) return hasFailed && <CatalogError of="megaMenu" onPress={load} />;
  return (
    <View style={styles.columns}>
      <MenuSidebar menus={menus.filter(isShown)} activeId={active?.id} onChoose={choose} />
      {active && <MenuGrid key={active.id} menu={active} />}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.background },
  header: { height: spacing.massive, flexDirection: "row", alignItems: "center" },
  left: { flex: 1, alignItems: "flex-start", paddingStart: spacing.medium },
  right: { flex: 1, alignItems: "flex-end", paddingStart: spacing.medium },
  title: typography.styles.h4("", colors.palette.grey900),
  search: { paddingVertical: spacing.small, paddingHorizontal: spacing.medium },
  columns: { flex: 1, flexDirection: "row" },
});
