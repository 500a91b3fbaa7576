import {
  type StyleProp,
  StyleSheet,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from "react-native";
import { Icon } from "@/components/base/Icon";
import { Text } from "@/components/base/Text";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";
import { typography } from "@/theme/typography";

const { palette } = colors;

export type SubCategory = { id: number | string; name: string };

type Props<Item extends SubCategory> = {
  subCategories: readonly Item[];
  onPressItem?: (item: Item) => void;
  containerStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
};

export function DropDownMenu<Item extends SubCategory>({
  subCategories,
  onPressItem,
  containerStyle,
  titleStyle,
}: Props<Item>) {
  return (
    <View style={containerStyle}>
      {subCategories.map((item, index) => (
        <View key={item.id}>
          {index > 0 && <View style={styles.rule} />}
          <TouchableOpacity
            activeOpacity={0.7}
            accessibilityRole="button"
            onPress={() => onPressItem?.(item)}
            style={styles.row}
          >
            <Text text={item.name} style={[styles.name, titleStyle]} />
            <Icon icon="arrowCircle" color={palette.blue100} containerStyle={styles.arrow} />
          </TouchableOpacity>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    paddingVertical: spacing.extraSmall,
  },
  name: { flexShrink: 1, color: palette.blue100, fontFamily: typography.primary.regular },
  arrow: { marginEnd: spacing.small },
  rule: {
    borderTopWidth: 1,
    borderColor: palette.grey200,
    marginTop: spacing.micro,
    marginBottom: spacing.extraSmall,
  },
});
