import { act, renderHook } from "@testing-library/react";
import { afterEach, expect, test, vi } from "vitest";
import { countdownText, useCountdown } from "@/components/shop/useCountdown";
import { testPage } from "@/platform/testPage";

vi.mock("@/components/kit/useIsInFront", () => ({ useIsInFront: () => true }));

afterEach(() => void vi.useRealTimers());

test.each([
  [93_784_900, "1d 02:03:04"],
  [86_399_999, "23:59:59"],
  [59_500, "00:00:59"],
  [-5000, "00:00:00"],
])("%i ms are written as %s", (remaining, text) => {
  expect(countdownText(remaining)).toBe(text);
});

test("a banner comes at its start, rests at zero, holds no timer unseen and is gone on return", () => {
  vi.useFakeTimers({ now: 0 });
  const { result } = renderHook(() => useCountdown(2000, 5000, true));
  expect(result.current.shouldShowBanner).toBe(false);

  act(() => vi.advanceTimersByTime(2000));
  expect(result.current).toEqual({ countdown: "00:00:03", shouldShowBanner: true });
  act(() => vi.advanceTimersByTime(9000));
  expect(result.current).toEqual({ countdown: "00:00:00", shouldShowBanner: true });

  act(() => testPage.appState("background"));
  expect(vi.getTimerCount()).toBe(0);
  act(() => testPage.appState("active"));
  expect(result.current.shouldShowBanner).toBe(false);
});
