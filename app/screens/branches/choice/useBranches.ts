import { useLayoutEffect } from "react";
import { getBranches } from "@/store/branches/branches.thunks";
import { useAppDispatch, useAppSelector } from "@/store/hooks";

/** The branches of the chosen place and store format, read when the screen opens. */
export function useBranches() {
  const dispatch = useAppDispatch();
  const { branches, errorBranches, fetchedBranches, location } = useAppSelector(
    (state) => state.branches,
  );
  const isLoading = useAppSelector((state) => state.app.isLoading);
  useLayoutEffect(() => {
    dispatch(getBranches());
  }, [dispatch]);
  const retry = () => dispatch(getBranches());
  return { branches, errorBranches, location, isLoading: isLoading || !fetchedBranches, retry };
}
