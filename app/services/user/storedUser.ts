import { Constants } from "@/config/constants/Constants";
import { isUser, type User } from "@/services/user/types";
import { load } from "@/utils/storage";

/** The signed-in user as the phone keeps them; null when nobody is signed in. */
export async function loadStoredUser(): Promise<User | null> {
  const stored = await load(Constants.ASYNC_STORAGE.USER_INFO);
  return isUser(stored) ? stored : null;
}
