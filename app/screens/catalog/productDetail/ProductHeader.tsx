import { StyleSheet, View } from "react-native";
import { openProductSearch } from "@/components/catalog/openProductList";
import { ProductSearch } from "@/components/catalog/ProductSearch";
import { goBack } from "@/routes/ref";
import { spacing } from "@/theme/spacing";

export function ProductHeader() {
  return (
    <View style={styles.header}>
      <ProductSearch hasBackButton onBackPress={goBack} onInputFocus={openProductSearch} />
    </View>
  );
}

const styles = StyleSheet.create({
  // The padding is that of the product list, so that the search bar stays in its place.
  header: {
    paddingHorizontal: spacing.medium,
    paddingTop: spacing.small,
    paddingBottom: spacing.tiny,
  },
});
