/**
 * Returns a function for whole numbers below a limit. They look random, but are the same for each
 * seed.
 */
export function randomFrom(seed: number) {
  let value = seed * 7919;
  return (below: number) => {
    value = (value * 48271) % 2147483647;
    return value % below;
  };
}
