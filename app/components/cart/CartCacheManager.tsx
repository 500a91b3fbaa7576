export function CartCacheManager() {
  return null;
}
