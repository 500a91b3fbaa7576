import { useFocusEffect } from "@react-navigation/native";
import { useCallback, useEffect } from "react";
import { syncCartContextToParent } from "@/store/cart/cart.thunks";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import {
  loadMissingHomeContent,
  loadMissingProducts,
  selectLacksProducts,
} from "@/store/shop/homeLoading.thunks";

export const useShopSession = () =>
  useAppSelector(({ ecommerceLogin }) => ecommerceLogin.data?.sessionToken);

export function useHomeLoading() {
  const dispatch = useAppDispatch();
  const session = useShopSession();
  const lacksProducts = useAppSelector(selectLacksProducts);

  useEffect(() => {
    if (session) dispatch(loadMissingHomeContent());
  }, [session, dispatch]);

  useEffect(() => {
    if (session && lacksProducts) dispatch(loadMissingProducts());
  }, [session, lacksProducts, dispatch]);

  useFocusEffect(
    // `useCallback`, because `useFocusEffect` runs the effect again for every new function.
    useCallback(() => {
      if (session) dispatch(syncCartContextToParent());
    }, [session, dispatch]),
  );
}
