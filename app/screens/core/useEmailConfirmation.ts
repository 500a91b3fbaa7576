import { Constants } from "@/config/constants/Constants";
import type { AppNavigation } from "@/routes/params";
import { useAppSelector } from "@/store/hooks";
import { useAsyncStorage } from "@/utils/storage";

const { EMAIL_CONFIRMATION } = Constants.ASYNC_STORAGE;

export function useEmailConfirmation(navigation: AppNavigation) {
  const { getItemStorage, setItemStorage } = useAsyncStorage();
  const welcomeDone = useAppSelector((state) => state.auth.welcomeDone);

  function backAction() {
    navigation.navigate("Home");
  }

  /** Stores that the question about the e-mail was shown on this phone. */
  async function getWelcomeStatus() {
    try {
      if (!(await getItemStorage(EMAIL_CONFIRMATION))) {
        await setItemStorage(EMAIL_CONFIRMATION, true);
      }
    } catch (error) {
      console.error("Failed to get or set welcome status", error);
    }
  }

  return { backAction, getWelcomeStatus, welcomeDone };
}
