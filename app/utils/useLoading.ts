import { useState } from "react";

/** Tells whether the newest of the calls that a screen gives to `track` is still under way. */
export function useLoading() {
  const [newest, setNewest] = useState<Promise<unknown>>();

  function track(call: Promise<unknown>) {
    setNewest(call);
    call.then(() => setNewest((now) => (now === call ? undefined : now)));
  }

  return { isLoading: newest !== undefined, track };
}
