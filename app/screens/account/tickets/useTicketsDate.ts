import { useState } from "react";
import { MONTH_KEYS } from "@/config/constants/monthKeys";
import { navigate } from "@/routes/ref";
import { setMonthFilter, setYearFilter } from "@/store/account/tickets";
import { useAppDispatch } from "@/store/hooks";
import { translate } from "@/texts/translate";

function getYearList() {
  const year = new Date().getFullYear();
  return [year, year - 1].map(String).map((value) => ({ label: value, value }));
}

const getMonthList = () =>
  MONTH_KEYS.map((month, index) => ({
    label: translate(`months.${month}`),
    value: String(index + 1).padStart(2, "0"),
  }));

function usePicker(data: { label: string; value: string }[]) {
  const [open, setOpen] = useState(false);
  const [valueSelected, setValue] = useState("");
  const onSelectItem = ({ value }: { label: string; value: string }) => setValue(value);
  const placeholder = translate("filterTicketScreen.select");
  return { data, open, setOpen, valueSelected, onSelectItem, placeholder };
}

export function useTicketsDate() {
  const dispatch = useAppDispatch();
  const years = usePicker(getYearList());
  const months = usePicker(getMonthList());

  function onPressBtnContinue() {
    dispatch(setMonthFilter(months.valueSelected));
    dispatch(setYearFilter(years.valueSelected));
    navigate("MyTickets");
  }

  return { years, months, onPressBtnContinue };
}
