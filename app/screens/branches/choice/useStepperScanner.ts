import { useEffect, useState } from "react";
import { Constants } from "@/config/constants/Constants";
import { load, save } from "@/utils/storage";

const KEY = Constants.ASYNC_STORAGE.SCANNER_STEPPER;

export function useStepperScanner() {
  const [stepperStatus, setStatus] = useState<boolean>();
  useEffect(() => {
    load(KEY).then((stored) => setStatus(stored === true));
  }, []);

  function setStepper() {
    setStatus(true);
    save(KEY, true);
  }

  return { stepperStatus, setStepper };
}
