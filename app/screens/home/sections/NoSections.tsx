import { Nothing } from "@/components/kit/Nothing";
import { refreshStoresHome } from "@/store/home/storesHome.thunks";
import { useAppDispatch } from "@/store/hooks";

/** The way on when the back end has not told which sections there are. */
export function NoSections() {
  const dispatch = useAppDispatch();
  return <Nothing preset="error" onRetry={() => dispatch(refreshStoresHome())} />;
}
