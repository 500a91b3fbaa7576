import { Pressable, View } from "react-native";
import { Text } from "@/components/base/Text";
import { RadioMark } from "@/components/kit/RadioMark";
import { EditButton } from "@/screens/checkout/delivery/EditButton";
import { formatInvoiceAddress } from "@/screens/checkout/delivery/invoiceAddress";
import { shared } from "@/screens/checkout/styles";
import type { CartAddress } from "@/services/cart/types";

const KEY = "checkout.delivery.billingAddressSection";

type Props = { previousInvoiceAddressData?: CartAddress; onEditPress: () => void };

export function BillingAddressSection({ previousInvoiceAddressData: address, onEditPress }: Props) {
  return (
    <View style={shared.stack}>
      <Text role="heading" aria-level={2} tx={`${KEY}.title`} style={shared.heading} />
      <View style={shared.row}>
        {/* The row looks like a radio button, but a press edits the address, like the pencil. */}
        <Pressable role="button" onPress={onEditPress} style={[shared.pressableRow, shared.fill]}>
          <RadioMark isSelected={address !== undefined} />
          <View style={shared.fill}>
            <Text tx={`${KEY}.actualAddress`} style={shared.body} />
            {address && <Text text={formatInvoiceAddress(address)} style={shared.detail} />}
          </View>
        </Pressable>
        <EditButton label={`${KEY}.edit`} onPress={onEditPress} />
      </View>
    </View>
  );
}
