import { UserApi } from "@/services/user/UserApi";
import { setUser } from "@/store/core/user";
import type { AppThunk } from "@/store/store";
import { sessionNumber } from "@/utils/sessionNumber";

/** Fetches the customer's record anew; without a usable answer the old one stays. */
export function getUser(dni: number | string): AppThunk<Promise<void>> {
  return async (dispatch) => {
    const session = sessionNumber();
    try {
      const result = await new UserApi().getUser(dni);
      if (result.kind === "ok" && session === sessionNumber()) dispatch(setUser(result.user));
    } catch (error) {
      console.error("error", error);
    }
  };
}
