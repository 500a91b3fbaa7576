import { NOT_SENT } from "@/services/http/problems";
import { ShopListApi } from "@/services/lists/ShopListApi";

export type ListCall<Result = { kind: string }> = (api: ShopListApi) => Promise<Result>;

/** Never rejects: an error, such as a missing token, becomes `NOT_SENT`. */
export async function listCall<Result>(call: ListCall<Result>): Promise<Result | typeof NOT_SENT> {
  try {
    return await call(new ShopListApi());
  } catch (error) {
    console.error("Error en acción:", error instanceof Error ? error.message : "");
    return NOT_SENT;
  }
}

export const succeeds = async (call: ListCall) => (await listCall(call)).kind === "ok";
