import { afterEach, expect, test, vi } from "vitest";
import { readGate } from "@/screens/branches/scan/readGate";

afterEach(() => vi.useRealTimers());

test.each([
  ["the same code in view for a second", "A0 A100 A600 A950", "A0"],
  ["the same code after its pause", "A0 A1200", "A0 A1200"],
  ["another code too soon, then in time", "A0 B300 B600", "A0 B600"],
  ["the first code's timer does not free the second", "A0 B600 B1200 B1700", "A0 B600 B1700"],
])("%s", (_name, reads, counted) => {
  vi.useFakeTimers({ now: 0 });
  const gate = readGate();
  const taken = reads.split(" ").filter((read) => {
    vi.advanceTimersByTime(Number(read.slice(1)) - Date.now());
    const leave = gate.enter(read.charAt(0));
    leave?.({ otherCodes: 500, sameCode: 1000 });
    return leave;
  });
  expect(taken.join(" ")).toBe(counted);
});
