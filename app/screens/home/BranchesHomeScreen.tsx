import { useFocusEffect } from "@react-navigation/native";
import { useCallback } from "react";
import { ComingSoon } from "@/components/core/ComingSoon";
import { NVLHeaderWrapper } from "@/components/nvl/header/NVLHeaderWrapper";
import type { AppNavigation } from "@/navigation/params";
import { usePushRegistration } from "@/screens/home/usePushRegistration";
import { useShopSwitch } from "@/screens/home/useShopSwitch";
import { useAppSelector } from "@/store/hooks";

export function BranchesHomeScreen({ navigation }: { navigation: AppNavigation }) {
  const { isAuth, welcomeDone } = useAppSelector((state) => state.auth);
  const user = useAppSelector((state) => state.user.user);
  const { isEntering, enterShop } = useShopSwitch();
  usePushRegistration();

  useFocusEffect(
    // The effect runs again at each new function.
    useCallback(() => {
      if (isAuth && !welcomeDone) navigation.navigate("EmailConfirmation");
    }, [isAuth, welcomeDone, navigation]),
  );

  return (
    <NVLHeaderWrapper
      user={user}
      rightIcon={isAuth ? "bell" : undefined}
      hasEcommerceSwitch
      onLeftPress={() => isAuth && navigation.navigate("Profile")}
      onRightPress={() =>
        isAuth ? navigation.navigate("Notifications") : navigation.push("Welcome")
      }
      isEnteringShop={isEntering}
      onPressBtnEcommerce={enterShop}
    >
      <ComingSoon />
    </NVLHeaderWrapper>
  );
}
