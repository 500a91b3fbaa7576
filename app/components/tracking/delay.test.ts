import { act, cleanup, renderHook } from "@testing-library/react";
import { afterEach, beforeEach, expect, it, vi } from "vitest";
import { useDelay } from "@/components/tracking/delay";
import { testPage } from "@/platform/testPage";

const screen = vi.hoisted(() => ({ isInFront: true }));
vi.mock("@/components/kit/useIsInFront", () => ({ useIsInFront: () => screen.isInFront }));

beforeEach(() => {
  screen.isInFront = true;
  vi.useFakeTimers({ now: new Date("2026-03-05T12:00:00-03:00") });
});

afterEach(() => {
  cleanup();
  vi.useRealTimers();
});

const at = (time: string) => `2026-03-05T${time}.0000000-03:00`;
const pass = (seconds: number) => act(() => void vi.advanceTimersByTime(seconds * 1000));

function clock(estimate: string, options?: Parameters<typeof useDelay>[1]) {
  const hook = renderHook((text: string) => useDelay(text, options), { initialProps: estimate });
  function shown() {
    const { getFormattedDelayTime, variant } = hook.result.current;
    return `${Object.values(getFormattedDelayTime).join(":")} ${variant}`;
  }
  return { ...hook, shown };
}

it.each([
  [at("13:30:00"), "01:30:00 onTime", "01:29:55 onTime"],
  [at("10:00:00"), "02:00:00 late", "02:00:05 late"],
  [at("12:00:03"), "00:00:03 onTime", "00:00:00 late"],
  ["2026-03-09T16:00:00-03:00", "100:00:00 onTime", "99:59:55 onTime"],
  ["pronto", "00:00:00 onTime", "00:00:00 onTime"],
])("the estimate %s shows %s, and five seconds later %s", (estimate, first, later) => {
  const { shown } = clock(estimate);
  expect(shown()).toBe(first);
  pass(5);
  expect(shown()).toBe(later);
});

it("counts towards a new estimate", () => {
  const { shown, rerender } = clock(at("11:00:00"));
  rerender(at("12:10:00"));
  expect(shown()).toBe("00:10:00 onTime");
});

it("has one timer for all clocks, none while they are unseen, and loses no time meanwhile", () => {
  clock("");
  clock(at("13:00:00"), { isSeen: false });
  expect(vi.getTimerCount()).toBe(0);

  const one = clock(at("13:00:00"));
  const other = clock(at("11:00:00"));
  expect(vi.getTimerCount()).toBe(1);

  act(() => testPage.appState("background"));
  expect(vi.getTimerCount()).toBe(0);
  pass(600);
  act(() => testPage.appState("active"));
  expect([one.shown(), other.shown()]).toEqual(["00:50:00 onTime", "01:10:00 late"]);

  other.unmount();
  expect(vi.getTimerCount()).toBe(1);
  screen.isInFront = false;
  one.rerender(at("13:00:00"));
  expect(vi.getTimerCount()).toBe(0);
});
