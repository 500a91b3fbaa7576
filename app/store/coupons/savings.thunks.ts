import { SavingsApi } from "@/services/coupons/SavingsApi";
import { setError, setLoading, setSavings } from "@/store/coupons/savings";
import { untilLogout } from "@/store/lateAnswers";
import type { AppThunk } from "@/store/store";

/** A failure keeps the amounts that were there. */
export const fetchAllSavingsDataSilent = () =>
  untilLogout(async (send) => {
    const result = await new SavingsApi().getSavings();
    if (result.kind !== "ok") return send(setError(true));
    const [current] = result.savings;
    const savingsAmounts = {
      totalAmount: current?.totalAmount ?? 0,
      discountAmount: current?.totalSavings ?? 0,
    };
    send(setSavings({ savingsAmounts, savingsDataByMonth: result.savings }));
  });

export function fetchAllSavingsData(): AppThunk<Promise<void>> {
  return (dispatch) => {
    dispatch(setLoading(true));
    return dispatch(fetchAllSavingsDataSilent());
  };
}
