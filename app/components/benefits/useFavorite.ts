import { Events } from "@/config/constants/Events";
import { navigate } from "@/routes/ref";
import { setFavoriteActivationError } from "@/store/benefits/favorite";
import { fetchFavorite } from "@/store/benefits/favorite.thunks";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import { analyticsEvent } from "@/utils/analytics";

export function useFavorite() {
  const dispatch = useAppDispatch();
  const state = useAppSelector(({ favorite }) => favorite);
  const isAuth = useAppSelector(({ auth }) => auth.isAuth);
  const user = useAppSelector((root) => root.user.user);
  const { favorite } = state;

  function onCardPress() {
    if (!isAuth) return navigate("Login");
    if (favorite?.isValid) {
      analyticsEvent(Events.FAVORITE_MONTH);
      return navigate("FavoriteBalance");
    }
    analyticsEvent(favorite ? Events.FAVORITE_MONTH_RENEW : Events.FAVORITE_MONTH_NEW);
    navigate("FavoriteCategories");
  }

  return {
    ...state,
    isAuth,
    user,
    fetchFavorite: () => dispatch(fetchFavorite()),
    onCardPress,
    backAction: () => navigate("Home"),
    clearErrorActivationError: () => dispatch(setFavoriteActivationError(null)),
  };
}
