import { calls } from "../../sandbox/control";

/** The calls whose path ends so. */
export const callsTo = (end: string) => calls().filter(({ path }) => path.endsWith(end));

/** The calls whose path holds this part. */
export const callsWith = (part: string) => calls().filter(({ path }) => path.includes(part));
