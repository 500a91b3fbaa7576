import { StyleSheet, View } from "react-native";
import { NVLHeaderWrapper } from "@/components/nvl/header/NVLHeaderWrapper";
import { goBack } from "@/navigation/ref";
import { CreateContainer } from "@/screens/lists/main/CreateContainer";
import { ShopListCardWithOptionsMenu } from "@/screens/lists/main/ShopListCardWithOptionsMenu";
import { SkeletonShopListCardOptions } from "@/screens/lists/main/SkeletonShopListCardOptions";
import { StepperTipsShopList } from "@/screens/lists/main/StepperTipsShopList";
import { useShopListMainScreen } from "@/screens/lists/main/useShopListMainScreen";
import { spacing } from "@/theme/spacing";

export function ShopListMainScreen() {
  const { shopingLists, isLoadingShopList, create, actions } = useShopListMainScreen();
  const cards = shopingLists.map((list) => (
    <ShopListCardWithOptionsMenu key={list.listId} list={list} actions={actions} />
  ));
  const loaded = cards.length > 0 ? cards : <StepperTipsShopList />;
  return (
    <NVLHeaderWrapper
      titleTx="shopList.shopListMainScreen.shopList"
      leftIcon="back"
      onLeftPress={goBack}
    >
      <CreateContainer onPress={create} />
      <View style={styles.content}>
        {isLoadingShopList ? <SkeletonShopListCardOptions numberCards={5} /> : loaded}
      </View>
    </NVLHeaderWrapper>
  );
}

const styles = StyleSheet.create({ content: { gap: spacing.small, padding: spacing.medium } });
