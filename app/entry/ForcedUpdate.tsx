import type { ReactNode } from "react";
import { ModalLayer } from "@/components/kit/ModalLayer";
import { UpdateNotice } from "@/entry/UpdateNotice";
import { useAppSelector } from "@/store/hooks";

export function ForcedUpdate({ children }: { children: ReactNode }) {
  const isForced = useAppSelector(({ app }) => Boolean(app.appStatus?.forceUpdate));
  const dialog = isForced ? { content: <UpdateNotice />, settings: {} } : null;
  return (
    <ModalLayer dialog={dialog} modalBlock onHide={() => {}}>
      {children}
    </ModalLayer>
  );
}
