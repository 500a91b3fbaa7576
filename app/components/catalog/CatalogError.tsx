import { EmptyState } from "@/components/catalog/EmptyState";
import type { TextKey } from "@/texts/translate";

type Props = {
  of: "megaMenu" | "pdp" | "plp";
  isOffline?: boolean;
  buttonKey?: TextKey;
  onPress?: () => void;
};

export function CatalogError({ of, isOffline, buttonKey = `${of}.error.btn`, onPress }: Props) {
  return (
    <EmptyState
      titleKey={isOffline ? "plp.noConnection" : `${of}.error.title`}
      descriptionKey={isOffline ? "loginScreen.noConnection" : `${of}.error.description`}
      buttonKey={buttonKey}
      onResetFilters={onPress}
    />
  );
}
