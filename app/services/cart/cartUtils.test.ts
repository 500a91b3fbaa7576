import { expect, test, vi } from "vitest";
import { retryOperation } from "@/services/cart/cartUtils";

test.each([
  { throws: 0, tries: 1, ends: "refused", waits: 0 },
  { throws: 2, tries: 3, ends: "refused", waits: 3000 },
  { throws: 9, tries: 3, ends: "error 3", waits: 3000 },
])(
  "an operation that throws $throws times is tried $tries",
  async ({ throws, tries, ends, waits }) => {
    vi.useFakeTimers();
    const start = Date.now();
    let count = 0;
    const operation = async () => {
      count += 1;
      if (count <= throws) throw `error ${count}`;
      return "refused";
    };
    const end = retryOperation(operation).catch((error) => error);
    await vi.runAllTimersAsync();
    expect([await end, count, Date.now() - start]).toEqual([ends, tries, waits]);
    vi.useRealTimers();
  },
);
