import { useState } from "react";
import { Events } from "@/config/constants/Events";
import type { AppNavigation } from "@/routes/params";
import { SavingsCategoriesCard } from "@/screens/coupons/savings/SavingsCategoriesCard";
import { SavingsChartCard } from "@/screens/coupons/savings/SavingsChartCard";
import { SavingsFilterRow } from "@/screens/coupons/savings/SavingsFilterRow";
import { SavingsFrame } from "@/screens/coupons/savings/SavingsFrame";
import { useSavings } from "@/screens/coupons/savings/useSavings";
import { analyticsEvent } from "@/utils/analytics";

export function SavingDetails({ navigation }: { navigation: AppNavigation }) {
  const { isScreenLoading, errorSavings, savingsDataByMonth, backAction } = useSavings(navigation);
  const [selectedMonthIndex, setSelectedMonthIndex] = useState(0);
  const selectedMonth = savingsDataByMonth[selectedMonthIndex];

  function step(by: number) {
    analyticsEvent(Events.SAVINGS_CHANGE_MONTH);
    setSelectedMonthIndex(selectedMonthIndex + by);
  }

  return (
    <SavingsFrame isScreenLoading={isScreenLoading} errorSavings={errorSavings} onBack={backAction}>
      <SavingsFilterRow
        currentMonth={selectedMonth ? `${selectedMonth.month} ${selectedMonth.year.slice(-2)}` : ""}
        isPreviousDisabled={selectedMonthIndex >= savingsDataByMonth.length - 1}
        isNextDisabled={selectedMonthIndex === 0}
        onPreviousMonth={() => step(1)}
        onNextMonth={() => step(-1)}
      />
      <SavingsCategoriesCard month={selectedMonth} />
      <SavingsChartCard savingsDataByMonth={savingsDataByMonth} selected={selectedMonth} />
    </SavingsFrame>
  );
}
