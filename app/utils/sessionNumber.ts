let current = 0;

/**
 * Changes when the user logs out. Code that waits for an answer and then writes personal data
 * notes the number before the call and writes nothing once it has changed.
 */
export function sessionNumber(): number {
  return current;
}

/** From here on, answers to what the leaving user asked for come too late. */
export function endSession() {
  current += 1;
}
