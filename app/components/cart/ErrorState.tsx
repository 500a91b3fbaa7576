import { CatalogError } from "@/components/catalog/CatalogError";

export function ErrorState({ onRefetch }: { onRefetch?: () => void }) {
  return <CatalogError of="plp" onPress={onRefetch} />;
}
