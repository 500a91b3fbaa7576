import { Modal } from "@/components/nvl/modal/Modal";
import { phoneOS } from "@/platform/device";
import { useAppSelector } from "@/store/hooks";
import { openOutside } from "@/utils/openLink";

/** Leads to the phone's store. Only a notice that can be put off has an `onClose`. */
export function UpdateNotice({ onClose }: { onClose?: () => void }) {
  const listing = useAppSelector(({ app }) => app.appStatus?.urlUpdate[phoneOS]);
  return (
    <Modal
      preset="update"
      isXVisible={onClose !== undefined}
      onClose={onClose}
      mainOnPress={() => {
        onClose?.();
        openOutside(listing ?? "");
      }}
    />
  );
}
