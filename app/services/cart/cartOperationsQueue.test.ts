import { expect, test, vi } from "vitest";
import { cartOperationsQueue as queue } from "@/services/cart/cartOperationsQueue";

test("a failure reaches its caller alone, and waiting covers what is handed in meanwhile", async () => {
  vi.spyOn(console, "error").mockImplementation(() => {});
  const done: string[] = [];
  const failing = queue.enqueue(() => {
    throw new Error("broken");
  });
  queue.enqueue(async () => {
    await new Promise((resolve) => setTimeout(resolve));
    queue.enqueue(() => done.push("late"));
    done.push("slow");
  });
  queue.enqueue(() => done.push("quick"));

  await expect(failing).rejects.toThrow("broken");
  await queue.waitForQueue();
  expect(done).toEqual(["slow", "quick", "late"]);
});
