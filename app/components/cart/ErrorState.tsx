import { CatalogError } from "@/components/catalog/CatalogError";

/** In the place of products that could not be loaded, in the cart and in lists. */
export function ErrorState({ onRefetch }: { onRefetch?: () => void }) {
  return <CatalogError of="plp" onPress={onRefetch} />;
}
