import { useAppSelector } from "@/store/hooks";

export function useAppFeatures() {
  const featureFlags = useAppSelector((state) => state.appFeatures.featureFlags);
  const isLoadingIcons = useAppSelector((state) => state.appFeatures.isLoadingIcons);

  /** If several flags have the same name, only the first counts. */
  function isAppFeatureEnabled(name: string, section: string): boolean {
    const flag = featureFlags.find((candidate) => candidate.name === name);
    return flag?.enabled === true && flag.section.name === section;
  }

  return { isAppFeatureEnabled, isLoadingIcons };
}
