import { StyleSheet, TouchableOpacity, View } from "react-native";
import { Icon } from "@/components/base/Icon";
import { Text } from "@/components/base/Text";
import { useHome } from "@/screens/home/useHome";
import { useAppSelector } from "@/store/hooks";
import { translate } from "@/texts/translate";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";

const { neutral100, purple300, red50, red200 } = colors.palette;

export function CalculatorBanner() {
  const { onPressCalculator } = useHome();
  const hasCalculatorProducts = useAppSelector(
    ({ pricedList }) => pricedList.pricedList.length + pricedList.scannedList.length > 0,
  );
  return (
    <View style={styles.strip}>
      <TouchableOpacity
        accessibilityRole="button"
        activeOpacity={0.8}
        hitSlop={spacing.tiny}
        onPress={onPressCalculator}
        style={styles.pill}
      >
        <View>
          <Icon icon="calculator" size={24} color={purple300} />
          {hasCalculatorProducts && (
            <View
              role="img"
              aria-label={translate("home.calculatorWithProducts")}
              style={styles.dot}
            />
          )}
        </View>
        <Text
          tx="home.calculator"
          size="xs"
          weight="medium"
          numberOfLines={1}
          style={styles.name}
        />
        <Text tx="common.new" weight="bold" style={styles.badge} />
        <Icon icon="caretRight" size={16} color={purple300} />
      </TouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  strip: {
    height: 73,
    justifyContent: "flex-end",
    paddingHorizontal: spacing.medium,
    paddingBottom: 7,
    borderBottomLeftRadius: 22,
    borderBottomRightRadius: 22,
    backgroundColor: red50,
  },
  pill: {
    height: 36,
    flexDirection: "row",
    alignItems: "center",
    gap: spacing.tiny,
    paddingHorizontal: 10,
    borderRadius: 18,
    backgroundColor: neutral100,
  },
  dot: {
    position: "absolute",
    top: -1,
    right: -1,
    width: 8,
    height: 8,
    borderRadius: 4,
    backgroundColor: red200,
  },
  name: { flex: 1, color: purple300 },
  badge: {
    paddingHorizontal: 6,
    overflow: "hidden",
    borderRadius: 9,
    fontSize: 10,
    lineHeight: 18,
    color: neutral100,
    backgroundColor: red200,
  },
});
