/** After a return to the app, a second try waits that long: the phone may have no connection yet. */
export const UNLOCK_MS = 3000;

export function pause(milliseconds: number): Promise<void> {
  return new Promise((resolve) => setTimeout(resolve, milliseconds));
}
