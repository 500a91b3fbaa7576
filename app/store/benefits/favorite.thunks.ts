import { Constants } from "@/config/constants/Constants";
import { FavoriteApi } from "@/services/benefits/FavoriteApi";
import type { FavoriteId } from "@/services/benefits/types";
import {
  resetFavorite,
  setBenefit,
  setCategories,
  setErrorFavorite,
  setErrorFavorites,
  setErrorLinking,
  setFavorite,
  setFavoriteActivationError,
  setFavorites,
  setIsLoadingBenefit,
  setNoAuthFavorite,
} from "@/store/benefits/favorite";
import { setIsLoading } from "@/store/core/app";
import { untilLogout } from "@/store/lateAnswers";
import type { AppThunk } from "@/store/store";
import { sessionNumber } from "@/utils/sessionNumber";
import { save } from "@/utils/storage";

const { FAVORITE_SAVE, FAVORITE_IS_VALID } = Constants.ASYNC_STORAGE;

/** Only the newest read counts: a slow one from before a choice would undo that choice. */
let newestRead = 0;

/** Also stores what links and messages go by, which may arrive before the next answer. */
export function getFavoriteByUserId(): AppThunk<Promise<void>> {
  return async (dispatch, getState) => {
    const session = sessionNumber();
    const read = ++newestRead;
    const isLate = () => session !== sessionNumber() || read !== newestRead;
    const result = await new FavoriteApi().getFavorite();
    if (isLate()) return;
    if (result.kind === "ok") {
      await Promise.all([
        save(FAVORITE_SAVE, result.data !== null),
        save(FAVORITE_IS_VALID, result.data?.isValid ?? false),
      ]);
      if (!isLate()) dispatch(setFavorite(result.data));
      return;
    }
    // Without an ID token the service was never asked, which says nothing about the favourite.
    const held = result.kind === "not-sent" ? getState().favorite.favorite : null;
    dispatch(setFavorite(held));
    dispatch(setErrorFavorite(!held));
  };
}

/** Guests have none to read. */
export function fetchFavorite(): AppThunk {
  return (dispatch, getState) => {
    if (getState().user.user) dispatch(getFavoriteByUserId());
    else dispatch(setNoAuthFavorite());
  };
}

export const getFavoriteBenefit = () =>
  untilLogout(async (send) => {
    send(setIsLoadingBenefit(true));
    const result = await new FavoriteApi().getFavoriteBenefit();
    send(setBenefit(result.kind === "ok" ? result.data : null));
    send(setIsLoadingBenefit(false));
  });

/** The categories among which the favourite's own is looked for. */
export const getCategories = () =>
  untilLogout(async (send) => {
    const result = await new FavoriteApi().getCategories();
    send(setCategories(result.kind === "ok" ? result.data : []));
  });

export function getFavorites(categoryId: FavoriteId): AppThunk<Promise<void>> {
  return async (dispatch) => {
    const session = sessionNumber();
    dispatch(setIsLoading(true));
    const result = await new FavoriteApi().getFavorites(categoryId);
    dispatch(setIsLoading(false));
    if (session !== sessionNumber()) return;
    dispatch(setFavorites(result.kind === "ok" ? result.data : []));
    dispatch(setErrorFavorites(result.kind !== "ok"));
  };
}

/** Makes it this week's favourite, and tells whether that worked. */
export function linkFavorite(subcategoryId: FavoriteId): AppThunk<Promise<boolean>> {
  return async (dispatch) => {
    const session = sessionNumber();
    const result = await new FavoriteApi().linkFavorite(subcategoryId);
    if (session !== sessionNumber()) return false;
    if (result.kind === "custom-error" && result.error.type === "coupon-activation") {
      dispatch(setFavoriteActivationError({ message: result.error.type }));
    } else {
      dispatch(setErrorLinking(result.kind !== "ok"));
    }
    if (result.kind !== "ok") {
      console.error("Error linking favorite:", result.kind);
      return false;
    }
    newestRead += 1;
    dispatch(resetFavorite());
    await save(FAVORITE_SAVE, true);
    return true;
  };
}
