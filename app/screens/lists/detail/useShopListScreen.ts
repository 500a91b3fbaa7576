import { type RouteProp, useIsFocused, useNavigation, useRoute } from "@react-navigation/native";
import { useEffect, useLayoutEffect, useState } from "react";
import { showingToast } from "@/components/kit/toasts";
import { Constants } from "@/config/constants/Constants";
import type { AppNavigation } from "@/navigation/params";
import type { ListsRoutes } from "@/navigation/params/lists";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import { listProductScannerShopList, openList } from "@/store/lists/items.thunks";
import { setErrorScanning } from "@/store/lists/shopList";

export function useShopListScreen() {
  const dispatch = useAppDispatch();
  const { params } = useRoute<RouteProp<ListsRoutes, "ShopingListDetailScreen">>();
  // A push message may open the route without any parameters.
  const listId = params?.listId ?? "";
  const [shopListName, setShopListName] = useState("");
  const isLoading = useAppSelector((state) => state.shopList.isLoadingMemberList);
  const role = useAppSelector((state) => state.shopList.shopListUserInfo?.userRole);

  // Before the first drawing is seen, which would be that of the list that was open before.
  useLayoutEffect(() => dispatch(openList(listId, setShopListName)), [dispatch, listId]);
  useScannedProduct(params?.ean);

  return { listId, shopListName, isLoading, isAdmin: role === Constants.ADMIN };
}

/** The camera comes back with a code, which is used once. */
function useScannedProduct(ean: string | undefined) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation<AppNavigation>();
  const isFocused = useIsFocused();
  const isAdding = useAppSelector((state) => state.shopList.isAddingNewProduct);
  const hasFailed = useAppSelector((state) => state.shopList.errorScanning);

  useEffect(() => {
    if (!isFocused || !ean || !isAdding) return;
    navigation.setParams({ ean: undefined });
    dispatch(listProductScannerShopList(ean));
  }, [dispatch, ean, isAdding, isFocused, navigation]);

  useEffect(() => {
    if (!hasFailed) return;
    showingToast("error", "shopListScreen.errorToast");
    dispatch(setErrorScanning(false));
  }, [dispatch, hasFailed]);
}
