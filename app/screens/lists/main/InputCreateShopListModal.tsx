import { StyleSheet } from "react-native";
import { NVLInput } from "@/components/kit/NVLInput";
import type { ShopListForm } from "@/screens/lists/main/useFormShopList";
import { spacing } from "@/theme/spacing";

const LABEL = "shopList.shopListMainScreen.labelInput";

type Props = Pick<ShopListForm, "control"> & { onSubmitEditing: () => void };

export function InputCreateShopListModal({ control, onSubmitEditing }: Props) {
  return (
    <NVLInput
      control={control}
      name="name"
      labelTx={LABEL}
      placeholderTx={LABEL}
      autoComplete="off"
      autoCorrect={false}
      autoFocus
      returnKeyType="done"
      onSubmitEditing={onSubmitEditing}
      containerStyle={styles.field}
    />
  );
}

const styles = StyleSheet.create({ field: { width: "95%", marginBottom: spacing.medium } });
