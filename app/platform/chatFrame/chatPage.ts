export const CHAT_DOCUMENT =
  '<!doctype html><meta name="viewport" content="initial-scale=1.0, maximum-scale=1.0">';

/** A value as a script may carry it, whatever characters it holds. */
export function scriptValue(value: unknown): string {
  return JSON.stringify(value).replace(
    /[<\u2028\u2029]/g,
    (character) => `\\u${character.charCodeAt(0).toString(16).padStart(4, "0")}`,
  );
}

/** Only iOS tells whether a request is for the top frame. */
type Request = { url: string; isTopFrame?: boolean };

/** What becomes of an address that the chat's page, or a frame in it, wants to load. */
export function verdictOnRequest(
  { url, isTopFrame }: Request,
  { source, widgetHost }: { source: string; widgetHost: string },
): "load" | "refuse" | "handOver" {
  if (/^\s*(javascript|file|content|data):/i.test(url)) return "refuse";
  if (url === source || url === `${source}/` || /^(about|blob):/.test(url)) return "load";
  if (url.startsWith(`${widgetHost}/`) && isTopFrame !== true) return "load";
  return isTopFrame === false ? "refuse" : "handOver";
}
