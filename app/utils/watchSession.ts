let current = 0;

/**
 * Returns a function that tells whether the user has logged out since this call. After a wait, call
 * that function before writing personal data: somebody else may use the phone by then.
 */
export function watchSession(): () => boolean {
  const started = current;
  return () => started !== current;
}

export function endSession() {
  current += 1;
}
