let life = {};

/** Forgets all values of `kept` and, since the people are among them, all values of `keptFor`. */
export function forgetEverything() {
  life = {};
}

/** A value that lasts until the next reset, created when it is first asked for. */
export function kept<T extends object>(create: () => T): () => T {
  const ofLife = keptFor<object, T>(create);
  return () => ofLife(life);
}

/** Like `kept`, with a value for each owner, such as a person, that is forgotten with the owner. */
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
