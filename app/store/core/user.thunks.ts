import { UserApi } from "@/services/user/UserApi";
import { setUser } from "@/store/core/user";
import { untilLogout } from "@/store/lateAnswers";

export const getUser = (dni: number | string) =>
  untilLogout(async (send) => {
    try {
      const result = await new UserApi().getUser(dni);
      if (result.kind === "ok") send(setUser(result.user));
    } catch (error) {
      console.error("error", error);
    }
  });
