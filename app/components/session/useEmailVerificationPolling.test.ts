import { act, renderHook } from "@testing-library/react";
import { expect, test, vi } from "vitest";
import { useEmailVerificationPolling } from "@/components/session/useEmailVerificationPolling";

test("one check at a time, until one throws, the sheet hides or the address is verified", async () => {
  vi.useFakeTimers();
  vi.spyOn(console, "error").mockImplementation(() => {});
  let answer = (_: Promise<void>) => {};
  const check = vi.fn(
    () =>
      new Promise<void>((resolve) => {
        answer = resolve;
      }),
  );
  const { result, rerender } = renderHook(
    ({ isVerified, isOn }) =>
      useEmailVerificationPolling("ana@x.ar", isVerified, check, undefined, isOn),
    { initialProps: { isVerified: false, isOn: true } },
  );
  const wait = () => act(() => vi.advanceTimersByTimeAsync(3000));

  await wait();
  expect(check).toHaveBeenCalledTimes(1);
  answer(Promise.resolve());
  await wait();
  expect(check).toHaveBeenCalledTimes(2);

  answer(Promise.reject(new Error("offline")));
  await wait();
  await wait();
  expect(check).toHaveBeenCalledTimes(2);
  result.current.startPolling();
  expect(check).toHaveBeenCalledTimes(3);

  answer(Promise.resolve());
  rerender({ isVerified: false, isOn: false });
  await wait();
  result.current.startPolling();
  expect(check).toHaveBeenCalledTimes(3);
  rerender({ isVerified: false, isOn: true });
  expect(check).toHaveBeenCalledTimes(4);
  answer(Promise.resolve());
  rerender({ isVerified: true, isOn: true });
  await wait();
  expect(check).toHaveBeenCalledTimes(4);
});
