import { Constants } from "@/config/constants/Constants";
import { useAppFeatures } from "@/store/core/useAppFeatures";

export function useHomeFeatures() {
  const { isAppFeatureEnabled } = useAppFeatures();
  return (name: string) => isAppFeatureEnabled(name, Constants.SECTION_OPTIONS.HOME);
}
