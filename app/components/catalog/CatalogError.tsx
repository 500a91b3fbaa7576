import { EmptyState } from "@/components/catalog/EmptyState";
import { translate } from "@/texts/translate";

type Props = {
  /** Whose texts are shown. */
  of: "megaMenu" | "pdp" | "plp";
  onPress?: () => void;
};

/** Stands in place of what could not be loaded. */
export function CatalogError({ of, onPress }: Props) {
  return (
    <EmptyState
      titleKey={`${of}.error.title`}
      descriptionKey={`${of}.error.description`}
      button={{ title: translate(`${of}.error.btn`), onPress }}
    />
  );
}
