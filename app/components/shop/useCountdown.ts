import { useEffect, useState } from "react";
import { useIsWatched } from "@/components/kit/useIsWatched";

const SECOND = 1000;

/** Returns a text such as "1d 02:03:04" or, on the last day, "02:03:04". */
export function countdownText(remainingMs: number): string {
  const seconds = Math.max(0, Math.floor(remainingMs / SECOND));
  const days = Math.floor(seconds / 86_400);
  const clock = [(seconds / 3600) % 24, (seconds / 60) % 60, seconds % 60]
    .map((part) => String(Math.floor(part)).padStart(2, "0"))
    .join(":");
  return days > 0 ? `${days}d ${clock}` : clock;
}

/**
 * Counts down to `endAt` while the screen is in front. Both times are in ms since 1970. If one of
 * them is NaN, there is no countdown, and the banner shows whenever `isActive` is true.
 */
export function useCountdown(startAt: number, endAt: number, isActive: boolean) {
  const isWatched = useIsWatched();
  const [now, setNow] = useState(Date.now);

  useEffect(() => {
    if (!isWatched) return;
    setNow(Date.now());
    if (!(Date.now() < endAt)) return;
    // The countdown stays at zero until the next visit: if the banner disappeared in front of the
    // user, the content below would jump.
    const timer = setInterval(() => setNow(Math.min(Date.now(), endAt - 1)), SECOND);
    return () => clearInterval(timer);
  }, [isWatched, endAt]);

  if (Number.isNaN(startAt + endAt)) return { shouldShowBanner: isActive };
  const isOpen = startAt <= now && now < endAt;
  return { countdown: countdownText(endAt - now), shouldShowBanner: isActive && isOpen };
}
