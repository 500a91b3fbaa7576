import { useIsFocused } from "@react-navigation/native";
import { useEffect, useEffectEvent, useRef } from "react";
import { appState } from "@/platform/appState";
import { checkGeolocationPermissionAction } from "@/store/branches/location.thunks";
import { dispatchAllActions, refreshHome, refreshPosition } from "@/store/home/homeLoading.thunks";
import { useAppDispatch } from "@/store/hooks";
import { setBtnSelectionSwitch } from "@/store/session/ecommerce";

const POSITION_PAUSE_MS = 15_000;

/** When the home's data are loaded: once, at each focus, and at each return to the app. */
export function useHomeLoads() {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const lastPositionTime = useRef(0);

  const refresh = useEffectEvent(async () => {
    dispatch(refreshHome());
    if (Date.now() - lastPositionTime.current <= POSITION_PAUSE_MS) return;
    const { granted } = await dispatch(checkGeolocationPermissionAction());
    if (!granted) return;
    lastPositionTime.current = Date.now();
    dispatch(refreshPosition());
  });

  useEffect(() => {
    dispatch(dispatchAllActions());
    return appState.onChange((state) => {
      if (state !== "background") refresh();
    });
  }, [dispatch]);

  useEffect(() => {
    if (!isFocused) return;
    dispatch(setBtnSelectionSwitch("branches"));
    refresh();
  }, [dispatch, isFocused]);
}
