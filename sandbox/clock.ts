import { kept } from "./state";

/** In milliseconds. */
export const HOUR = 60 * 60 * 1000;
export const DAY = 24 * HOUR;

const shift = kept(() => ({ milliseconds: 0 }));

/**
 * The shop's time, which `setClock` can move: delivery windows, opening hours and orders follow it.
 * Sessions, mail links and notifications go by the machine's clock.
 */
export function now(): Date {
  return new Date(Date.now() + shift().milliseconds);
}

/** Sets the shop's clock, which then runs on from `time`. */
export function setClock(time: Date | string) {
  shift().milliseconds = new Date(time).getTime() - Date.now();
}

/** Such as "2026-03-05T14:30:00-03:00"; Argentina has no summer time. */
export function argentineTime(time: Date): string {
  return `${new Date(time.getTime() - 3 * HOUR).toISOString().slice(0, 19)}-03:00`;
}
