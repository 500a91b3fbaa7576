import { useNavigation } from "@react-navigation/native";
import { useState } from "react";
import { tellFailure } from "@/components/session/tellFailure";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import { getEcommerceLogin } from "@/store/session/ecommerceLogin.thunks";
import { useEcommerce } from "@/store/session/useEcommerce";

/** The way from the stores to the online shop; a customer whose login to it failed is logged in first. */
export function useShopSwitch() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { showModal } = useEcommerce();
  const address = useAppSelector((state) => state.user.user?.emailEcommerce);
  const session = useAppSelector((state) => state.ecommerceLogin.data?.sessionToken);
  const [isEntering, setIsEntering] = useState(false);

  async function enterShop() {
    if (isEntering) return;
    if (address && !session) {
      setIsEntering(true);
      const outcome = await dispatch(getEcommerceLogin(address));
      setIsEntering(false);
      if (tellFailure(outcome) || !navigation.isFocused()) return;
    }
    showModal();
  }

  return { isEntering, enterShop };
}
