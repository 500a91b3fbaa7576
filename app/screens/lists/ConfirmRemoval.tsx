import { useState } from "react";
import { StyleSheet } from "react-native";
import { SpokenText } from "@/components/base/SpokenText";
import { Spinner } from "@/components/kit/Spinner";
import { showSuccessToast } from "@/components/kit/toasts";
import { useModal } from "@/components/kit/useModal";
import { Modal, type ModalProps } from "@/components/nvl/modal/Modal";
import { useWhileShown } from "@/screens/lists/useWhileShown";
import { useAppDispatch } from "@/store/hooks";
import type { ListChange } from "@/store/lists/lists.thunks";
import { colors } from "@/theme/colors";
import { useSingleRun } from "@/utils/useSingleRun";

type Props = Pick<ModalProps, "preset" | "secondaryText"> & {
  removal: ListChange;
  successText: string;
  failureText: string;
};

const Waiting = () => <Spinner inline size="small" />;

export function ConfirmRemoval({ removal, successText, failureText, ...texts }: Props) {
  const dispatch = useAppDispatch();
  const close = useWhileShown(useModal().hideModal);
  const { isRunning: isWaiting, run } = useSingleRun();
  const [hasFailed, setHasFailed] = useState(false);
  // The dialog itself shows the failure, because a toast would lie under the dialog.
  const [Failure] = useState(() => () => (
    <SpokenText size="xs" text={failureText} style={styles.failure} />
  ));

  async function remove() {
    const isDone = await dispatch(removal);
    setHasFailed(!isDone);
    if (!isDone) return;
    close();
    showSuccessToast({ text: successText });
  }

  return (
    <Modal
      {...texts}
      ContentComponent={isWaiting ? Waiting : hasFailed ? Failure : undefined}
      mainOnPress={isWaiting ? undefined : () => run(remove)}
      secondaryOnPress={close}
      onClose={close}
    />
  );
}

const styles = StyleSheet.create({ failure: { textAlign: "center", color: colors.error } });
