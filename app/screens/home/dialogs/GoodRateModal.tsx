import { useState } from "react";
import { Modal } from "@/components/nvl/modal/Modal";
import { useSingleRun } from "@/utils/useSingleRun";

type Send = () => Promise<unknown>;

export function GoodRateModal({ onRate, onFinish }: { onRate: Send; onFinish: Send }) {
  const [pressed, setPressed] = useState<"rate" | "finish">();
  const { isRunning, run } = useSingleRun();
  const waiting = isRunning && pressed;

  function press(button: typeof pressed, send: Send) {
    run(() => {
      setPressed(button);
      return send();
    });
  }

  return (
    <Modal
      preset="goodRate"
      mainButtonTx={waiting === "rate" ? "home.sending" : undefined}
      secondaryButtonTx={waiting === "finish" ? "home.sending" : undefined}
      mainOnPress={() => press("rate", onRate)}
      secondaryOnPress={() => press("finish", onFinish)}
      onClose={() => press("finish", onFinish)}
    />
  );
}
