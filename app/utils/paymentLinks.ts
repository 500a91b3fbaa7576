type Address = string | null | undefined;

/** Matches "…/checkout/gatewayCallback/<order>/<status>". */
const CALLBACK = /\/checkout\/gatewayCallback\/([^/]+)\/([^/?#]+)/i;
const FAILURES = ["failure", "failed", "rejected", "cancel", "canceled"];
const ORDER_PLACED = /checkout\/orderPlaced|%2Fcheckout%2ForderPlaced%2F/;

const ORDER = /[?&]og=([^&#]+)/;
const RETURN_ADDRESS = /[?&]returnUrl=([^&#]+)/;

export function extractGatewayCallbackStatus(url: Address): string | null {
  return CALLBACK.exec(url ?? "")?.[2]?.toLowerCase() ?? null;
}

export function isGatewayCallbackFailureUrl(url: Address): boolean {
  return FAILURES.includes(extractGatewayCallbackStatus(url) ?? "");
}

export function isGatewayCallbackNonFailureUrl(url: Address): boolean {
  return extractGatewayCallbackStatus(url) !== null && !isGatewayCallbackFailureUrl(url);
}

export function isOrderPlacedUrl(url: Address): boolean {
  return ORDER_PLACED.test(url ?? "");
}

export function extractOrderId(url: Address): string | null {
  const text = url ?? "";
  return (
    CALLBACK.exec(text)?.[1] ??
    ORDER.exec(text)?.[1] ??
    ORDER.exec(returnAddress(text))?.[1] ??
    null
  );
}

function returnAddress(url: string): string {
  try {
    return decodeURIComponent(RETURN_ADDRESS.exec(url)?.[1] ?? "");
  } catch {
    return "";
  }
}
