import { SavingsApi } from "@/services/coupons/SavingsApi";
import { setError, setLoading, setSavings } from "@/store/coupons/savings";
import { fill } from "@/store/fill";
import type { AppThunk } from "@/store/store";

export const fetchAllSavingsDataSilent = () =>
  fill("savings", () => new SavingsApi().getSavings(), {
    loaded({ savings: savingsDataByMonth }) {
      const [current] = savingsDataByMonth;
      const savingsAmounts = {
        totalAmount: current?.totalAmount ?? 0,
        discountAmount: current?.totalSavings ?? 0,
      };
      return setSavings({ savingsAmounts, savingsDataByMonth });
    },
    failed: setError,
  });

export function fetchAllSavingsData(): AppThunk<Promise<boolean>> {
  return (dispatch) => {
    dispatch(setLoading(true));
    return dispatch(fetchAllSavingsDataSilent());
  };
}
