let life = {};

/** Forgets all values of `kept`: also the people, and so the people's values of `keptFor`. */
export function forgetEverything() {
  life = {};
}

/** A value that is created when first asked for, and lasts until the next reset. */
export function kept<T extends object>(create: () => T): () => T {
  const ofLife = keptFor<object, T>(create);
  return () => ofLife(life);
}

/** Like `kept`, but with one value for each owner, such as a person. */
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
