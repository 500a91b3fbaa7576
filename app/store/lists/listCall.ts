import { ShopListApi } from "@/services/lists/ShopListApi";
import { sessionNumber } from "@/utils/sessionNumber";

export type ListCall<Result = { kind: string }> = (api: ShopListApi) => Promise<Result>;

/** Never rejects. "not-sent": no token could be had, mostly for want of a connection. */
export async function listCall<Result>(call: ListCall<Result>) {
  const session = sessionNumber();
  let result: Result | { kind: "not-sent" };
  try {
    result = await call(new ShopListApi());
  } catch (error) {
    console.error("[Lists] A call was not sent:", error instanceof Error ? error.message : "");
    result = { kind: "not-sent" };
  }
  return session === sessionNumber() ? result : ({ kind: "logged-out" } as const);
}

export const succeeds = async (call: ListCall) => (await listCall(call)).kind === "ok";
