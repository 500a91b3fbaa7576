import { Constants } from "@/config/constants/Constants";
import { readUser } from "@/services/user/readUser";
import type { User } from "@/services/user/types";
import { load } from "@/utils/storage";

export async function loadStoredUser(): Promise<User | null> {
  return readUser(await load(Constants.ASYNC_STORAGE.USER_INFO));
}
