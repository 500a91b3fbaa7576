let current = 0;

/**
 * Tells later whether the user has logged out since this call. Code that waits for an answer asks
 * before it writes personal data: by then somebody else may use the phone.
 */
export function watchSession(): () => boolean {
  const started = current;
  return () => started !== current;
}

/** Called at each logout. */
export function endSession() {
  current += 1;
}
