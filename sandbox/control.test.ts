// @vitest-environment node
import { expect, test } from "vitest";
import { cartHeldFor } from "./cart/byHand";
import { MARIANA, phoneOf } from "./cart/testShop";
import { samples } from "./catalog/samples";
import { next, setNetwork } from "./control";

const READ = "GET /order/carts/user-id";

async function failingReads(seed: number, other?: string) {
  const { ask } = phoneOf(MARIANA);
  const fails = (call: string) =>
    ask(call).then(
      () => false,
      () => true,
    );
  const failed: number[] = [];
  setNetwork({ seed });
  for (let position = 0; position < 400; position++) {
    if (other) await fails(other);
    if (await fails(READ)) failed.push(position);
  }
  return failed;
}

test("a seed hits about one call in ten, and the same ones whatever comes between them", async () => {
  const failed = await failingReads(1);
  expect(failed.length).toBeGreaterThan(20);
  expect(failed.length).toBeLessThan(60);
  expect(await failingReads(1, "GET /order/carts/sub-carts")).toEqual(failed);
  expect(await failingReads(2)).not.toEqual(failed);
});

test.each([
  [{ cut: true }, {}],
  [{ answerLost: true }, { [samples.plain.id]: 1 }],
])("after a write that met %o the cart holds %o", async (mishap, quantities) => {
  next({ match: "POST /carts/items", times: 1, ...mishap });
  await expect(phoneOf(MARIANA).add(samples.plain)).rejects.toThrow();
  expect(cartHeldFor(MARIANA).quantities).toEqual(quantities);
});
