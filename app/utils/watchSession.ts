let current = 0;

/**
 * Returns a function that tells whether the user has logged out since. Code that waited for an
 * answer calls it before it writes personal data: by then somebody else may use the phone.
 */
export function watchSession(): () => boolean {
  const started = current;
  return () => started !== current;
}

/** Called at each logout. */
export function endSession() {
  current += 1;
}
