import type { ImageStyle } from "expo-image";
import { useState } from "react";
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from "react-native";
import { AutoImage } from "@/components/base/AutoImage";
import { Icon, type IconName } from "@/components/base/Icon";
import { Text } from "@/components/base/Text";
import { AutoImageBackground, type BackgroundSource } from "@/components/nvl/AutoImageBackground";
import { DropDownMenu, type SubCategory } from "@/components/nvl/DropDownMenu";
import { colors } from "@/theme/colors";
import { verticalScale } from "@/theme/scale";
import { spacing } from "@/theme/spacing";
import { typography } from "@/theme/typography";

const { palette } = colors;

type Props<Item extends SubCategory> = {
  title: string;
  source: BackgroundSource;
  productIcon: string;
  category: { subcategories: readonly Item[] };
  defaultCollapsed?: boolean;
  /** Shown while the category is collapsed; `iconEnd` is shown while it is open. */
  iconStart?: IconName;
  iconEnd?: IconName;
  onToggle?: () => void;
  onPressSubcategory?: (item: Item) => void;
  containerStyle?: StyleProp<ViewStyle>;
  imageStyle?: StyleProp<ImageStyle>;
};

export function CollapsibleWithImage<Item extends SubCategory>({
  title,
  source,
  productIcon,
  category,
  defaultCollapsed = false,
  iconStart,
  iconEnd,
  onToggle,
  onPressSubcategory,
  containerStyle,
  imageStyle,
}: Props<Item>) {
  const [collapsed, setCollapsed] = useState(defaultCollapsed);

  function toggle() {
    setCollapsed(!collapsed);
    onToggle?.();
  }

  return (
    <View style={containerStyle}>
      <Pressable accessibilityRole="button" aria-expanded={!collapsed} onPress={toggle}>
        <AutoImageBackground
          source={source}
          contentFit="cover"
          containerStyle={[styles.band, !collapsed && styles.openBand]}
          customStyle={styles.picture}
          imageStyle={imageStyle}
        >
          <View style={styles.heading}>
            <AutoImage
              source={{ uri: productIcon, cachePolicy: "disk" }}
              priority="high"
              contentFit="contain"
              customStyle={styles.productIcon}
            />
            <Text text={title} style={styles.title} />
            <Icon icon={collapsed ? iconStart : iconEnd} size={24} color={colors.background} />
          </View>
        </AutoImageBackground>
      </Pressable>
      {!collapsed && (
        <View style={styles.menuBox}>
          <DropDownMenu
            subCategories={category.subcategories}
            onPressItem={onPressSubcategory}
            containerStyle={styles.menu}
            titleStyle={styles.subcategory}
          />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  band: {
    width: "100%",
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    borderWidth: 1,
    borderRadius: 15,
    borderColor: palette.grey200,
    overflow: "hidden",
  },
  openBand: { borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
  /** The colour shows while the picture loads, and if it fails to load. */
  picture: { borderRadius: 5, backgroundColor: palette.blue100 },
  heading: {
    flex: 1,
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    paddingVertical: spacing.micro,
    paddingEnd: spacing.small,
  },
  productIcon: {
    width: 40,
    height: verticalScale(40),
    minHeight: 40,
    marginStart: spacing.extraSmall,
    marginEnd: spacing.small,
  },
  title: {
    width: "70%",
    flexShrink: 1,
    marginEnd: "auto",
    color: colors.background,
    fontFamily: typography.primary.bold,
    fontSize: 16,
  },
  menuBox: {
    borderWidth: 2,
    borderColor: palette.grey200,
    backgroundColor: colors.background,
    shadowColor: palette.grey900,
    elevation: 6,
  },
  menu: { paddingVertical: spacing.tiny, justifyContent: "space-between" },
  subcategory: {
    width: "80%",
    marginStart: spacing.small,
    fontFamily: typography.primary.medium,
    fontSize: 16,
  },
});
