import { useDispatch, useSelector, useStore } from "react-redux";
import type { AppDispatch, RootState, store } from "@/store/store";

export const useAppSelector = useSelector.withTypes<RootState>();
export const useAppDispatch = useDispatch.withTypes<AppDispatch>();
/** For state that is read when a button is pressed: its changes redraw nothing. */
export const useAppStore = useStore.withTypes<typeof store>();
