import { triggerCrossDeviceSync } from "@/services/delivery/crossDeviceTrigger";
import type { DeliverySetupAnswer } from "@/services/delivery/types";
import type { Problem } from "@/services/http/problems";
import { setSelectedSubCart } from "@/store/cart/cart";
import { besideCartWrites } from "@/store/cart/cartCalls";
import type { Send } from "@/store/lateAnswers";

type Result = { kind: "ok"; data: DeliverySetupAnswer } | Problem;

/**
 * Makes a call that binds the cart to a new place. The cart that it answers becomes the selected
 * one, here and on the customer's other devices.
 */
export async function moveCart(send: Send, call: () => Promise<Result>): Promise<Result> {
  const answer = await besideCartWrites(async () => {
    const result = await call();
    return {
      kind: result.kind,
      data: result.kind === "ok" ? result.data.cartResponse : null,
      result,
    };
  });
  if (answer?.data) {
    send(setSelectedSubCart(answer.data));
    triggerCrossDeviceSync(answer.data);
  }
  return answer?.result ?? { kind: "bad-data" };
}
