/**
 * The sign-in whose token tells the app back end who is calling. After a start, both token calls
 * wait until the phone has restored the last sign-in.
 */
export type Identity = {
  signIn(customToken: string): Promise<void>;
  /** A token that is still valid, or null when nobody is signed in. */
  token(): Promise<string | null>;
  /** A newly issued token. Fails without a signed-in user, or without a connection. */
  newToken(): Promise<string>;
  /** Also cancels a sign-in that is still running, however late its answer comes. */
  signOut(): Promise<void>;
};
