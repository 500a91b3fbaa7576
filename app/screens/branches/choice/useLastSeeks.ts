import { useIsFocused } from "@react-navigation/native";
import { useEffectEvent, useLayoutEffect } from "react";
import { fetchLastSeeks } from "@/store/branches/branches.thunks";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import { useLoading } from "@/utils/useLoading";

export function useLastSeeks() {
  const dispatch = useAppDispatch();
  const isAuth = useAppSelector((state) => state.auth.isAuth);
  const isFocused = useIsFocused();
  const { isLoading, track } = useLoading();
  const load = useEffectEvent(() => track(dispatch(fetchLastSeeks())));
  useLayoutEffect(() => {
    if (isAuth && isFocused) load();
  }, [isAuth, isFocused]);
  return isLoading;
}
