import { StyleSheet, View } from "react-native";
import { Icon } from "@/components/base/Icon";
import { Text } from "@/components/base/Text";
import { useSpoken } from "@/components/base/useSpoken";
import { CustomButton } from "@/components/kit/CustomButton";
import { useIsInFront } from "@/components/kit/useIsInFront";
import { type TextKey, translate } from "@/texts/translate";
import { colors } from "@/theme/colors";
import { horizontalScale } from "@/theme/scale";
import { spacing } from "@/theme/spacing";
import { typography } from "@/theme/typography";

const { blue350, listEmptyText } = colors.palette;

type Props = {
  titleKey?: TextKey;
  descriptionKey?: TextKey;
  buttonKey?: TextKey;
  /** The button's action, whatever `buttonKey` says. Without this there is no button. */
  onResetFilters?: () => void;
  showButton?: boolean;
};

/** The default texts are for a product list that the chosen filters leave empty. */
export function EmptyState({
  titleKey = "plp.emptyList.title",
  descriptionKey = "plp.emptyList.description",
  buttonKey = "plp.emptyList.btn",
  onResetFilters,
  showButton = true,
}: Props) {
  // A tab behind may load again, and fail, while the shopper is in another tab.
  useSpoken(useIsInFront() && translate(descriptionKey));
  return (
    <View style={styles.middle}>
      <Icon icon="deliveryError" size={horizontalScale(spacing.giantxl)} />
      <Text role="heading" tx={titleKey} style={styles.title} />
      <Text aria-live="polite" tx={descriptionKey} style={styles.description} />
      {showButton && onResetFilters && (
        <CustomButton
          type="outlined"
          title={translate(buttonKey)}
          onPress={onResetFilters}
          style={styles.button}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  middle: {
    flex: 1,
    alignItems: "center",
    justifyContent: "center",
    gap: spacing.small,
    padding: spacing.large,
  },
  title: typography.styles.h4("", blue350),
  description: { ...typography.styles.bodyS("", listEmptyText), textAlign: "center" },
  button: { minWidth: spacing.enormous, marginTop: spacing.small, borderRadius: 6 },
});
