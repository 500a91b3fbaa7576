import { useState } from "react";
import { Pressable, StyleSheet, View } from "react-native";
import { chosenState } from "@/components/base/chosenState";
import { Image } from "@/components/base/Image";
import { Text } from "@/components/base/Text";
import { BottomSheetModal } from "@/components/kit/BottomSheetModal";
import { cardLogos } from "@/screens/catalog/productDetail/cardLogos";
import type { InstallmentPlan, PaymentOption } from "@/services/catalog/types";
import { translate } from "@/texts/translate";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";
import { typography } from "@/theme/typography";
import { formatNumber, formatPrice } from "@/utils/money";

const { darkBlue100, grey150, grey900, lightBlue100 } = colors.palette;

type Props = { visible: boolean; onClose: () => void; methods?: PaymentOption[] };

export function PaymentMethodsModal({ methods = [], ...sheet }: Props) {
  return (
    <BottomSheetModal
      {...sheet}
      closeButton
      title={translate("pdp.paymentMethodsTitleModal")}
      subtitle={translate("pdp.paymentMethodsSubTitleModal")}
    >
      <Methods methods={methods} />
    </BottomSheetModal>
  );
}

/** The sheet mounts this content anew at each opening, so no earlier choice is left. */
function Methods({ methods }: { methods: PaymentOption[] }) {
  const [chosen, setChosen] = useState<PaymentOption>();
  return (
    <>
      <View style={styles.tiles}>
        {methods.map((method) => (
          <Pressable
            key={method.paymentName}
            {...chosenState(method === chosen)}
            accessibilityRole="button"
            accessibilityLabel={method.paymentName}
            hitSlop={spacing.extraSmall}
            onPress={() => setChosen(method)}
            style={[styles.tile, method === chosen && styles.chosenTile]}
          >
            <Image
              source={cardLogos.get(method.paymentName)}
              contentFit="contain"
              style={styles.logo}
            />
          </Pressable>
        ))}
      </View>
      {!!chosen?.installments.length && <Plans plans={chosen.installments} />}
    </>
  );
}

function Plans({ plans }: { plans: InstallmentPlan[] }) {
  return (
    <>
      <View accessible style={[styles.row, styles.tinted]}>
        <Text tx="pdp.installments" style={styles.head} />
        <Text tx="pdp.interestRate" style={styles.head} />
        <Text tx="pdp.total" style={styles.head} />
      </View>
      {plans.map(({ count, installmentValue, interestRate, total }, index) => (
        <View key={count} accessible style={[styles.row, index % 2 === 1 && styles.tinted]}>
          <Text
            tx="pdp.installmentPrice"
            txOptions={{ count, price: formatPrice(installmentValue) }}
            style={styles.cell}
          />
          <Text text={`${formatNumber(interestRate)}%`} style={styles.cell} />
          <Text text={formatPrice(total)} style={styles.cell} />
        </View>
      ))}
    </>
  );
}

const column = { flex: 1, textAlign: "center" } as const;

const styles = StyleSheet.create({
  tiles: {
    flexDirection: "row",
    flexWrap: "wrap",
    gap: spacing.medium,
    marginVertical: spacing.medium,
  },
  tile: {
    width: "16%",
    height: spacing.extraLarge,
    padding: spacing.tiny,
    borderWidth: 1,
    borderColor: grey150,
    borderRadius: spacing.extraSmall,
  },
  chosenTile: { borderColor: darkBlue100, backgroundColor: lightBlue100 },
  logo: { flex: 1 },
  row: { flexDirection: "row", alignItems: "center", paddingVertical: spacing.extraSmall },
  tinted: { backgroundColor: lightBlue100 },
  head: { ...typography.styles.bodySBold("", grey900), ...column },
  cell: { ...typography.styles.bodyXs("", grey900), ...column },
});
