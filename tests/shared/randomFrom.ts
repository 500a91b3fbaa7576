/** Whole numbers below a limit that look random, and are the same for the same seed. */
export function randomFrom(seed: number) {
  let value = seed * 7919;
  return (below: number) => {
    value = (value * 48271) % 2147483647;
    return value % below;
  };
}
