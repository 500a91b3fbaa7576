import { ActivityIndicator } from "react-native";
import { translate } from "@/texts/translate";
import { colors } from "@/theme/colors";

export function BenefitLoading() {
  return (
    <ActivityIndicator
      size="small"
      color={colors.palette.neutral100}
      accessibilityLabel={translate("components.loading")}
    />
  );
}
