import { Spinner } from "@/components/kit/Spinner";
import { colors } from "@/theme/colors";

export function BenefitLoading() {
  return <Spinner inline size="small" color={colors.palette.neutral100} />;
}
