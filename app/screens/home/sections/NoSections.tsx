import { Nothing } from "@/components/kit/Nothing";
import { refreshHome } from "@/store/home/homeLoading.thunks";
import { useAppDispatch } from "@/store/hooks";

/** The way on when the back end has not told which sections there are. */
export function NoSections() {
  const dispatch = useAppDispatch();
  return <Nothing preset="error" onRetry={() => dispatch(refreshHome())} />;
}
