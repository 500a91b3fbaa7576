import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { GoToCartButton } from "@/components/catalog/GoToCartButton";

const cart = { title: "plp.cartButton.splitBtn", totalPrice: "$9.999.999,99" } as const;

export function GoToCart() {
  const [isFree, setIsFree] = useState(false);
  const [visible, setVisible] = useState(true);
  return (
    <>
      <View style={styles.place}>
        <GoToCartButton
          {...cart}
          productsAmount="120"
          onPress={() => setIsFree(true)}
          triggerFreeShipping={isFree}
          onAnimationComplete={() => setIsFree(false)}
        />
      </View>
      <View style={styles.place}>
        <GoToCartButton
          {...cart}
          productsAmount="3"
          shouldAnimateEntrance
          visible={visible}
          onPress={() => setVisible(false)}
          onFadeComplete={() => setVisible(true)}
        />
      </View>
    </>
  );
}

const styles = StyleSheet.create({ place: { height: 96 } });
