import { useEffect, useState } from "react";
import { Constants } from "@/config/constants/Constants";
import { load, save } from "@/utils/storage";

const KEY = Constants.ASYNC_STORAGE.SCANNER_STEPPER;

/** Whether the scanner's walkthrough was finished or closed; undefined until storage is read. */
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
