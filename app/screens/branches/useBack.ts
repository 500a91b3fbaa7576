import { useBackAction } from "@/utils/useBackAction";

/** Makes the phone's back button do what the header's arrow does. */
export function useBack(action: () => void) {
  useBackAction(() => {
    action();
    return true;
  });
}
