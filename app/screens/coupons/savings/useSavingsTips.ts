import { useWelcome } from "@/components/core/useWelcome";
import { Constants } from "@/config/constants/Constants";
import type { AppNavigation } from "@/routes/params";
import { useAppSelector } from "@/store/hooks";
import type { TextKey } from "@/texts/translate";

export type Tip = { tipText: TextKey; onPress: () => void };

export function useSavingsTips(navigation: AppNavigation): Tip[] {
  const { handleRegistration } = useWelcome();
  const hasFavorite = useAppSelector((state) => state.favorite.favorite?.isValid);
  const page = (title: TextKey, address: string) => () =>
    handleRegistration(navigation, title, address);
  return [
    {
      tipText: "savings.bannerTip1",
      onPress: () =>
        navigation.navigate("Home", { screen: "MyCoupons", params: { previousScreen: "Savings" } }),
    },
    {
      tipText: "savings.bannerTip2",
      onPress: () => navigation.navigate(hasFavorite ? "FavoriteBalance" : "FavoriteCategories"),
    },
    {
      tipText: "savings.bannerTip3",
      onPress: page("webView.miNorvale", Constants.URI_PRECIO_PISO),
    },
    {
      tipText: "savings.bannerTip4",
      onPress: page("webView.promotions", Constants.URI_FINVALE_PROMOS),
    },
    { tipText: "savings.bannerTip5", onPress: page("webView.promotions", Constants.URI_PROMOS) },
    {
      tipText: "savings.bannerTip6",
      onPress: page("webView.brochures", Constants.URI_MAGNO_NORVALE_FOLLETOS),
    },
  ];
}
