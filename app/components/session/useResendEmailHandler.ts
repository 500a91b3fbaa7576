import { tellFailure } from "@/components/session/tellFailure";
import { useEmailCooldown } from "@/components/session/useEmailCooldown";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import { sendEmailVerification } from "@/store/session/ecommerce.thunks";

export function useResendEmailHandler() {
  const dispatch = useAppDispatch();
  const email = useAppSelector((state) => state.ecommerce.email.selectedEmail?.email);
  const { startCooldown, resetCooldown, ...cooldown } = useEmailCooldown();

  async function handleResendEmail() {
    if (!cooldown.canSendEmail || !email) return;
    startCooldown();
    if (tellFailure(await dispatch(sendEmailVerification(email)))) resetCooldown();
  }

  return { ...cooldown, handleResendEmail };
}
