import { useEffect } from "react";
import { appState } from "@/platform/appState";
import { isRecord } from "@/services/http/read";
import { setStep, setToolTipVisible, type TutorialSection } from "@/store/core/tutorial";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import { load, useAsyncStorage } from "@/utils/storage";

type Options = {
  storageKey: string;
  /** Index of the step on which `handlePressNext` hides the walkthrough. */
  lastStep: number;
  /** False keeps a walkthrough from starting, but doesn't stop one that has started. */
  mayStart?: boolean;
};

/** The walkthrough of one section. It comes back until `handlePressOmitir` has been called. */
export function useWalkthrough(
  section: TutorialSection,
  { storageKey, lastStep, mayStart = true }: Options,
) {
  const dispatch = useAppDispatch();
  const { setItemStorage } = useAsyncStorage();
  const { step, toolTipVisible } = useAppSelector((state) => state.tutorial[section]);

  useEffect(() => {
    async function check() {
      const isDone = Boolean((await completedSections(storageKey))[section]);
      if (isDone || mayStart) dispatch(setToolTipVisible({ section, visible: !isDone }));
    }
    check();
    return appState.onChange((state) => {
      if (state === "active") check();
    });
  }, [dispatch, section, storageKey, mayStart]);

  function handlePressNext() {
    const hasNext = step < lastStep;
    if (hasNext) dispatch(setStep({ section, step: step + 1 }));
    dispatch(setToolTipVisible({ section, visible: hasNext }));
  }

  async function handlePressOmitir() {
    const completed = { ...(await completedSections(storageKey)), [section]: true };
    await setItemStorage(storageKey, JSON.stringify(completed));
    dispatch(setToolTipVisible({ section, visible: false }));
  }

  return { step, toolTipVisible, handlePressNext, handlePressOmitir };
}

/**
 * The stored value is JSON inside a JSON string. If it can't be read, no section counts as
 * completed.
 */
async function completedSections(storageKey: string): Promise<Record<string, unknown>> {
  try {
    const completed: unknown = JSON.parse(String(await load(storageKey)));
    return isRecord(completed) ? completed : {};
  } catch {
    return {};
  }
}
