let life = {};

/**
 * Forgets all values of `kept`. The people are among them, so what `keptFor` holds for each person
 * is lost too.
 */
export function forgetEverything() {
  life = {};
}

/** A value that is created when first asked for, and lasts until the next reset. */
export function kept<T extends object>(create: () => T): () => T {
  const ofLife = keptFor<object, T>(create);
  return () => ofLife(life);
}

/** Holds one value for each owner, such as a person, as long as the owner exists. */
export function keptFor<Owner extends object, T extends object>(
  create: (owner: Owner) => T,
): (owner: Owner) => T {
  const values = new WeakMap<Owner, T>();
  return (owner) => {
    const value = values.get(owner) ?? create(owner);
    values.set(owner, value);
    return value;
  };
}
