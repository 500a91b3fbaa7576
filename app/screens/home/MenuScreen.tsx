import { ListItem } from "@/components/base/ListItem";
import { NVLHeaderWrapper } from "@/components/nvl/header/NVLHeaderWrapper";
import type { AppNavigation } from "@/navigation/params";
import { navigate } from "@/navigation/ref";
import { useAppSelector } from "@/store/hooks";

/** Until the menu is built: a way to every screen. */
export function MenuScreen({ navigation }: { navigation: AppNavigation }) {
  const user = useAppSelector((state) => state.user.user);
  const routes = navigation.getParent()?.getState().routeNames ?? [];
  return (
    <NVLHeaderWrapper user={user} onRightPress={() => navigation.navigate("Login")}>
      {routes.map((name) => (
        <ListItem key={name} text={name} bottomSeparator onPress={() => navigate(name)} />
      ))}
    </NVLHeaderWrapper>
  );
}
