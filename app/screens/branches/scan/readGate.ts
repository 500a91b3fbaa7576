/** A camera reports a code many times a second; the gate lets one scan count once. */
export function readGate() {
  let isBusy = false;
  let last: { code: string } | undefined;
  return {
    /** Gives nothing for a read that does not count, else the function that ends its handling. */
    enter(code: string) {
      if (isBusy || last?.code === code) return undefined;
      const read = { code };
      isBusy = true;
      last = read;
      return (pause: { otherCodes: number; sameCode: number }) => {
        setTimeout(() => {
          isBusy = false;
        }, pause.otherCodes);
        setTimeout(() => {
          if (last === read) last = undefined;
        }, pause.sameCode);
      };
    },
  };
}

/**
 * For the cameras that add to the calculator or to a shopping list. They close after each read, and
 * may open again while that product is still in view: here it is kept out for a moment.
 */
export const addingGate = readGate();
