import { FavoriteApi } from "@/services/benefits/FavoriteApi";
import {
  setAllCategories,
  setErrorCategories,
  setErrorTop,
  setIsLoadingAllCategories,
  setIsLoadingTop5Categories,
  setTopSubCategories,
} from "@/store/benefits/categories";
import { setIsLoadingRecentFavorites, setRecentFavorites } from "@/store/benefits/favorite";
import { untilLogout } from "@/store/lateAnswers";

/** Gives the categories too; none after a failure. */
export const getCategories = () =>
  untilLogout(async (send) => {
    send(setIsLoadingAllCategories(true));
    const result = await new FavoriteApi().getCategories();
    const categories = result.kind === "ok" ? result.data : [];
    send(setAllCategories(categories));
    send(setErrorCategories(result.kind !== "ok"));
    send(setIsLoadingAllCategories(false));
    return categories;
  });

export const fetchTopSubCategories = () =>
  untilLogout(async (send) => {
    send(setIsLoadingTop5Categories(true));
    const result = await new FavoriteApi().getTopSubCategories();
    if (result.kind === "ok") send(setTopSubCategories(result.data));
    send(setErrorTop(result.kind !== "ok"));
    send(setIsLoadingTop5Categories(false));
  });

export const getRecentFavoritesAct = () =>
  untilLogout(async (send) => {
    send(setIsLoadingRecentFavorites(true));
    const result = await new FavoriteApi().getLastFavorites();
    send(setRecentFavorites(result.kind === "ok" ? result.data : []));
    send(setIsLoadingRecentFavorites(false));
  });
