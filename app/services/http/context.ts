/** What requests need from the state above: read afresh at each request, bound once at start. */
type HttpContext = {
  /** The customer's session in the online shop, or null. */
  customerSession(): string | null;
  /** The same, waiting for a login that is under way; rejects when none comes in time. */
  waitForCustomerSession(): Promise<string>;
  /** The app's own token for the commerce middleware, fetched when needed. */
  serviceToken(): Promise<string | null>;
  /** Another one than the token that the middleware has refused. */
  renewServiceToken(refused: string | null): Promise<string | null>;
  /** Whether the middleware's first generation is in force. */
  isMiddlewareV1(): boolean;
};

let bound: HttpContext | undefined;

export function bindHttpContext(context: HttpContext) {
  bound = context;
}

/** The session that is open now; none for a client that is built before the start binds the state. */
export function currentCustomerSession(): string | null {
  return bound?.customerSession() ?? null;
}

export function httpContext(): HttpContext {
  if (!bound) throw new Error("Call bindHttpContext before the first request");
  return bound;
}
