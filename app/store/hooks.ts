import { useDispatch, useSelector, useStore } from "react-redux";
import type { AppDispatch, RootState, store } from "@/store/store";

export const useAppSelector = useSelector.withTypes<RootState>();
export const useAppDispatch = useDispatch.withTypes<AppDispatch>();
/**
 * For reading the state at a press: unlike `useAppSelector`, this causes no render when the state
 * changes.
 */
export const useAppStore = useStore.withTypes<typeof store>();
