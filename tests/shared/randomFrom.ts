/**
 * Returns a function for random-looking whole numbers below a limit. The same seed gives the same
 * numbers.
 */
export function randomFrom(seed: number) {
  let value = seed * 7919;
  return (below: number) => {
    value = (value * 48271) % 2147483647;
    return value % below;
  };
}
