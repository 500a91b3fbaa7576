import { showTryAgain } from "@/components/session/showTryAgain";
import { useAppDispatch } from "@/store/hooks";
import { sendEmailVerification } from "@/store/session/ecommerce.thunks";

/** Sends the mail that confirms an address; false when the user has been told that it failed. */
export function useVerificationMail() {
  const dispatch = useAppDispatch();
  return async (email: string): Promise<boolean> => {
    const outcome = await dispatch(sendEmailVerification(email));
    if (sendEmailVerification.fulfilled.match(outcome)) return true;
    showTryAgain();
    return false;
  };
}
