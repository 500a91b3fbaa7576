import { useIsFocused } from "@react-navigation/native";
import { useLayoutEffect } from "react";
import { fetchLastSeeks } from "@/store/branches/branches.thunks";
import { useAppDispatch, useAppSelector } from "@/store/hooks";

/** Reads a signed-in user's last searches whenever the screen comes to the front. */
export function useLastSeeks() {
  const dispatch = useAppDispatch();
  const isAuth = useAppSelector((state) => state.auth.isAuth);
  const isFocused = useIsFocused();
  useLayoutEffect(() => {
    if (isAuth && isFocused) dispatch(fetchLastSeeks());
  }, [dispatch, isAuth, isFocused]);
}
