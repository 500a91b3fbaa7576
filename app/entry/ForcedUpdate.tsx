import type { ReactNode } from "react";
import { ModalLayer } from "@/components/kit/ModalLayer";
import { UpdateNotice } from "@/entry/UpdateNotice";
import { useAppSelector } from "@/store/hooks";

/**
 * Lies above the whole app, and above every later dialog, for as long as the last word of the
 * services is that this version must go.
 */
export function ForcedUpdate({ children }: { children: ReactNode }) {
  const isForced = useAppSelector(({ app }) => Boolean(app.appStatus?.forceUpdate));
  const dialog = isForced ? { content: <UpdateNotice />, settings: {} } : null;
  return (
    <ModalLayer dialog={dialog} modalBlock onHide={() => {}}>
      {children}
    </ModalLayer>
  );
}
