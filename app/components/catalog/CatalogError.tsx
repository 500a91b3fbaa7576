import { EmptyState } from "@/components/catalog/EmptyState";

type Props = {
  /** Whose texts are shown. */
  of: "megaMenu" | "pdp" | "plp";
  /** There was no connection. */
  isOffline?: boolean;
  onPress?: () => void;
};

/** Stands in place of what could not be loaded. */
export function CatalogError({ of, isOffline, onPress }: Props) {
  return (
    <EmptyState
      titleKey={isOffline ? "plp.noConnection" : `${of}.error.title`}
      descriptionKey={isOffline ? "loginScreen.noConnection" : `${of}.error.description`}
      buttonKey={`${of}.error.btn`}
      onResetFilters={onPress}
    />
  );
}
