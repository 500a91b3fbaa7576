import { useEffect } from "react";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import {
  EMAIL_COOLDOWN_SECONDS,
  resetEmailCooldown,
  startEmailCooldown,
  updateCooldownTime,
} from "@/store/session/ecommerce";

/** The wait before "Reenviar correo" works again. It goes on while the sheet is closed. */
export function useEmailCooldown() {
  const dispatch = useAppDispatch();
  const { isActive, startTime, remainingTime } = useAppSelector(
    (state) => state.ecommerce.email.cooldown,
  );

  useEffect(() => {
    if (!isActive) return;
    const tick = () => {
      const elapsed = Math.floor((Date.now() - (startTime ?? 0)) / 1000);
      dispatch(updateCooldownTime(Math.max(0, EMAIL_COOLDOWN_SECONDS - elapsed)));
    };
    tick();
    const timer = setInterval(tick, 1000);
    return () => clearInterval(timer);
  }, [isActive, startTime, dispatch]);

  return {
    isOnCooldown: isActive,
    canSendEmail: !isActive,
    remainingTime: `${remainingTime}s`,
    startCooldown: () => dispatch(startEmailCooldown()),
    resetCooldown: () => dispatch(resetEmailCooldown()),
  };
}
