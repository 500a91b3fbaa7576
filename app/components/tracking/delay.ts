import { useState, useSyncExternalStore } from "react";
import { useIsInFront } from "@/components/kit/useIsInFront";
import { onEverySecond } from "@/components/tracking/ticker";
import { createDateFromTimestamp } from "@/components/tracking/times";

export const DELAY_VARIANT = { LATE: "late", ON_TIME: "onTime" } as const;

export const TIME_CONSTANTS = {
  MILLISECONDS_IN_SECOND: 1000,
  SECONDS_IN_MINUTE: 60,
  SECONDS_IN_HOUR: 3600,
};

export type DelayVariant = (typeof DELAY_VARIANT)[keyof typeof DELAY_VARIANT];

const momentOf = (estimate: string) => createDateFromTimestamp(estimate)?.getTime() ?? Number.NaN;

export const isOrderLate = (estimate: string) => Date.now() >= momentOf(estimate);

export const determineVariant = (estimate: string): DelayVariant =>
  isOrderLate(estimate) ? DELAY_VARIANT.LATE : DELAY_VARIANT.ON_TIME;

/** The whole seconds between now and the estimate; 0 if the estimate can't be read. */
export function calculateInitialDelay(estimate: string): number {
  const distance = Math.abs(Date.now() - momentOf(estimate));
  return Math.floor(distance / TIME_CONSTANTS.MILLISECONDS_IN_SECOND) || 0;
}

export function formatDelayTime(count: number) {
  const { SECONDS_IN_HOUR, SECONDS_IN_MINUTE } = TIME_CONSTANTS;
  const digits = (value: number) => String(Math.floor(value)).padStart(2, "0");
  return {
    hours: digits(count / SECONDS_IN_HOUR),
    minutes: digits((count % SECONDS_IN_HOUR) / SECONDS_IN_MINUTE),
    seconds: digits(count % SECONDS_IN_MINUTE),
  };
}

const never = () => () => {};

type Options = {
  /** The time changes in steps of this many seconds: with 60, the clock changes once a minute. */
  step?: number;
  isSeen?: boolean;
};

/**
 * Counts down to the estimate, or up from it if the order is late when the clock appears. A
 * countdown that reaches zero stays there, and only `variant` changes to "late".
 */
export function useDelay(estimate: string, { step = 1, isSeen = true }: Options = {}) {
  const [start, setStart] = useState(() => ({ estimate, wasLate: isOrderLate(estimate) }));
  if (start.estimate !== estimate) setStart({ estimate, wasLate: isOrderLate(estimate) });

  const subscribe = useIsInFront() && isSeen && momentOf(estimate) ? onEverySecond : never;
  const count = useSyncExternalStore(subscribe, () => {
    const isOver = isOrderLate(estimate) && !start.wasLate;
    return isOver ? 0 : Math.floor(calculateInitialDelay(estimate) / step) * step;
  });
  const variant = useSyncExternalStore(subscribe, () => determineVariant(estimate));

  return { getFormattedDelayTime: formatDelayTime(count), variant };
}
