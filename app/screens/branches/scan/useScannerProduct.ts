import { useIsFocused } from "@react-navigation/native";
import { useLayoutEffect } from "react";
import { Events } from "@/config/constants/Events";
import { useWays } from "@/screens/branches/useWays";
import { resetSelection } from "@/store/branches/branches";
import { setScannedProduct } from "@/store/branches/scanner";
import { getProduct } from "@/store/branches/scanner.thunks";
import { useAppDispatch, useAppSelector } from "@/store/hooks";
import { analyticsEvent } from "@/utils/analytics";

/** Looks a code up at the chosen branch, each time the screen comes to the front. */
export function useScannerProduct(ean: string) {
  const dispatch = useAppDispatch();
  const { pushCamera, goHome } = useWays();
  const isFocused = useIsFocused();
  const branch = useAppSelector((state) => state.branches.selectedBranche);
  const { scannedProduct, isLoadingScanner } = useAppSelector((state) => state.scanner);
  const branchId = branch ? String(branch.id).padStart(4, "0") : "";

  useLayoutEffect(() => {
    if (isFocused) dispatch(getProduct(branchId, ean));
  }, [dispatch, isFocused, branchId, ean]);

  return {
    branch,
    scannedProduct,
    // A screen that slides away has just given its product up: that is no "not found".
    isLoading: isLoadingScanner || (!isFocused && !scannedProduct),
    backAction() {
      analyticsEvent(Events.RE_SCANNER);
      pushCamera();
      dispatch(setScannedProduct(null));
    },
    handleOnFinish() {
      goHome();
      dispatch(resetSelection());
      dispatch(setScannedProduct(null));
    },
  };
}
