import { StyleSheet, View } from "react-native";
import { SubCartOption } from "@/components/cart/SubCartOption";
import type { SubCartCard } from "@/components/cart/subCartCards";
import { Foldable } from "@/screens/checkout/confirmation/Foldable";
import { colors } from "@/theme/colors";
import { spacing } from "@/theme/spacing";

type Props = {
  carts: SubCartCard[];
  selectedCartId?: string;
  onCartSelect: (id: string) => void;
  defaultExpanded?: boolean;
};

export function CartsSection({ carts, selectedCartId, onCartSelect, defaultExpanded }: Props) {
  return (
    <View style={styles.box}>
      <Foldable
        tx="checkout.paymentSuccess.availableCarts.title"
        icon="store_big"
        count={carts.length}
        defaultExpanded={defaultExpanded}
      >
        <View style={styles.cards}>
          {carts.map((card) => (
            <SubCartOption
              key={card.id}
              card={card}
              isSelected={card.id === selectedCartId}
              onPress={() => onCartSelect(card.id)}
              showsMinimum={false}
            />
          ))}
        </View>
      </Foldable>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    marginHorizontal: spacing.medium,
    marginBottom: spacing.medium,
    paddingHorizontal: spacing.small,
    borderRadius: spacing.extraSmall,
    backgroundColor: colors.palette.lightBlue100,
  },
  cards: { gap: spacing.extraSmall, paddingBottom: spacing.small },
});
