export function base64Of(dataAddress: string): string {
  return dataAddress.slice(dataAddress.indexOf(",") + 1);
}
