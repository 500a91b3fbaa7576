import { useState, useSyncExternalStore } from "react";
import { useIsInFront } from "@/components/kit/useIsInFront";
import { onEverySecond } from "@/components/tracking/ticker";
import { createDateFromTimestamp } from "@/components/tracking/times";

export type DelayVariant = "onTime" | "late";

const momentOf = (estimate: string) => createDateFromTimestamp(estimate)?.getTime() ?? Number.NaN;

export const isOrderLate = (estimate: string) => Date.now() >= momentOf(estimate);

export function formatDelayTime(count: number) {
  const digits = (value: number) => String(Math.floor(value)).padStart(2, "0");
  return {
    hours: digits(count / 3600),
    minutes: digits((count % 3600) / 60),
    seconds: digits(count % 60),
  };
}

const never = () => () => {};

type Options = {
  /** The clock is drawn again only when it has moved by this many seconds. */
  step?: number;
  isSeen?: boolean;
};

/**
 * The time to go until the estimate, or the time since then for an order that was late already.
 * A count that reaches the estimate rests at zero: only newer data tells that the order is late.
 */
export function useDelay(estimate: string, { step = 1, isSeen = true }: Options = {}) {
  const [start, setStart] = useState(() => ({ estimate, wasLate: isOrderLate(estimate) }));
  if (start.estimate !== estimate) setStart({ estimate, wasLate: isOrderLate(estimate) });

  const moment = momentOf(estimate);
  const subscribe = useIsInFront() && isSeen && moment ? onEverySecond : never;
  const count = useSyncExternalStore(subscribe, () => {
    const seconds = ((start.wasLate ? 1 : -1) * (Date.now() - moment)) / 1000;
    return seconds > 0 ? Math.floor(seconds / step) * step : 0;
  });
  const isLate = useSyncExternalStore(subscribe, () => Date.now() >= moment);

  const variant: DelayVariant = isLate ? "late" : "onTime";
  return { delayTime: formatDelayTime(count), variant };
}
