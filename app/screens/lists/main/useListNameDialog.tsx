import { useForm } from "react-hook-form";
import { StyleSheet } from "react-native";
import { NVLInput } from "@/components/kit/NVLInput";
import { useModal } from "@/components/kit/useModal";
import { Modal } from "@/components/nvl/modal/Modal";
import { spacing } from "@/theme/spacing";

const LABEL = "shopList.shopListMainScreen.labelInput";

/** Asks for a list's name. What was typed is there again the next time, unless it was cancelled. */
export function useListNameDialog(preset: "createShopList" | "updateShopList") {
  const { showModal, hideModal } = useModal();
  const { control, getValues, setValue } = useForm({ defaultValues: { name: "" } });
  const setName = (name: string) => setValue("name", name);

  function cancel() {
    hideModal();
    setName("");
  }

  function ask(onName: (name: string) => void) {
    function confirm() {
      hideModal();
      onName(getValues("name"));
    }
    const field = () => (
      <NVLInput
        control={control}
        name="name"
        labelTx={LABEL}
        placeholderTx={LABEL}
        autoComplete="off"
        autoFocus
        returnKeyType="done"
        onSubmitEditing={confirm}
        containerStyle={styles.field}
      />
    );
    showModal(
      <Modal
        preset={preset}
        isXVisible={false}
        ContentComponent={field}
        mainOnPress={confirm}
        secondaryOnPress={cancel}
      />,
      { onBackdropPress: cancel },
    );
  }

  return { ask, setName };
}

const styles = StyleSheet.create({ field: { width: "95%", marginBottom: spacing.medium } });
