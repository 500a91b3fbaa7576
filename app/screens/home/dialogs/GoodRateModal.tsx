import { useState } from "react";
import { Modal } from "@/components/nvl/modal/Modal";

type Send = () => Promise<unknown>;

/** Both buttons and the cross send the answer; the one that was pressed shows the wait. */
export function GoodRateModal({ onRate, onFinish }: { onRate: Send; onFinish: Send }) {
  const [waiting, setWaiting] = useState<"rate" | "finish">();

  async function press(button: typeof waiting, send: Send) {
    setWaiting(button);
    await send();
    setWaiting(undefined);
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
