import { useEffect, useEffectEvent, useRef, useState } from "react";
import { Dimensions, type View } from "react-native";
import { useIsInFront } from "@/components/kit/useIsInFront";

const LOOK_MS = 200;

/** In windowfuls: a quick fling covers one while nobody looks. */
const NEAR = 1.5;

const listeners = new Set<() => void>();
let pending: ReturnType<typeof setTimeout> | undefined;

function lookSoon() {
  if (pending || listeners.size === 0) return;
  pending = setTimeout(() => {
    pending = undefined;
    for (const listener of listeners) listener();
  }, LOOK_MS);
}

/** For a scroll view that holds users of `useIsInView` or `useHasComeNear`. */
export const reportsScrolling = {
  onScroll: lookSoon,
  onContentSizeChange: lookSoon,
  scrollEventThrottle: LOOK_MS / 2,
};

/** Tells how far the view that gets the `ref` is from the window, in windowfuls, until nobody asks. */
function useDistance(isAsked: boolean, tell: (distance: number) => void) {
  const ref = useRef<View>(null);

  const look = useEffectEvent(() =>
    ref.current?.measureInWindow((_x, top, _width, height) => {
      const window = Dimensions.get("window").height;
      // On a covered screen it has no size, and it will come back where it was.
      if (height > 0) tell(Math.max(-(top + height), top - window) / window);
    }),
  );

  useEffect(() => {
    if (!isAsked) return;
    const listener = () => look();
    listeners.add(listener);
    lookSoon();
    return () => void listeners.delete(listener);
  }, [isAsked]);

  return ref;
}

/** False while the view that got the `ref` is scrolled out of the window. */
export function useIsInView() {
  const [isInView, setIsInView] = useState(true);
  const ref = useDistance(true, (distance) => setIsInView(distance < 0));
  return [ref, isInView] as const;
}

/** True from when the view that got the `ref` was first scrolled near the window. */
export function useHasComeNear(isNearAtFirst: boolean) {
  const [isNear, setIsNear] = useState(isNearAtFirst);
  // Asked anew at each return: while the screen was covered, nothing could be measured.
  const isAsked = useIsInFront() && !isNear;
  const ref = useDistance(isAsked, (distance) => setIsNear(distance < NEAR));
  return [ref, isNear] as const;
}
