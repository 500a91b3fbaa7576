export function CrossDeviceSyncProvider() {
  return null;
}
