import { kept } from "./state";

export const HOUR = 60 * 60 * 1000;
export const DAY = 24 * HOUR;

const shift = kept(() => ({ milliseconds: 0 }));

/** The time of the shop, which `setClock` can move away from the time of the machine. */
export function now(): Date {
  return new Date(Date.now() + shift().milliseconds);
}

export function setClock(time: Date | string) {
  shift().milliseconds = new Date(time).getTime() - Date.now();
}

/** Such as "2026-03-05T14:30:00-03:00"; Argentina has no summer time. */
export function argentineTime(time: Date): string {
  return `${new Date(time.getTime() - 3 * HOUR).toISOString().slice(0, 19)}-03:00`;
}
