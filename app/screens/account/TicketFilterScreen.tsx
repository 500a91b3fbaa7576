import { useState } from "react";
import { Text } from "@/components/base/Text";
import { Picker } from "@/components/kit/Picker";
import { NVLHeaderWrapper } from "@/components/nvl/header/NVLHeaderWrapper";
import { NVLButton } from "@/components/nvl/NVLButton";
import { Constants } from "@/config/constants/Constants";
import { goBack, navigate } from "@/navigation/ref";
import { pageStyles } from "@/screens/account/pageStyles";
import { OlderTicketsHint } from "@/screens/account/tickets/OlderTicketsHint";
import { setMonthFilter, setYearFilter } from "@/store/account/tickets";
import { useAppDispatch } from "@/store/hooks";
import { translate } from "@/texts/translate";

function yearOptions() {
  const year = new Date().getFullYear();
  return [year, year - 1].map(String).map((value) => ({ label: value, value }));
}

function monthOptions() {
  return Constants.MONTHS.map((label, index) => ({
    label,
    value: String(index + 1).padStart(2, "0"),
  }));
}

function usePicker() {
  const [open, setOpen] = useState(false);
  const [valueSelected, setValue] = useState("");
  const onSelectItem = ({ value }: { label: string; value: string }) => setValue(value);
  const placeholder = translate("filterTicketScreen.select");
  return { open, setOpen, valueSelected, onSelectItem, placeholder };
}

export function TicketFilterScreen() {
  const dispatch = useAppDispatch();
  const year = usePicker();
  const month = usePicker();

  function onPressBtnContinue() {
    dispatch(setMonthFilter(month.valueSelected));
    dispatch(setYearFilter(year.valueSelected));
    navigate("MyTickets");
  }

  return (
    <NVLHeaderWrapper
      titleTx="filterTicketScreen.filter"
      leftIcon="back"
      onLeftPress={goBack}
      styleChildren={pageStyles.padded}
    >
      <Text weight="bold" tx="filterTicketScreen.selectYearAndMonth" style={pageStyles.dark} />
      <Picker {...year} txLabel="filterTicketScreen.year" data={yearOptions()} />
      <Picker
        {...month}
        txLabel="filterTicketScreen.month"
        data={monthOptions()}
        disabled={!year.valueSelected}
      />
      <OlderTicketsHint title={translate("filterTicketScreen.important").trim()} />
      <NVLButton
        tx="filterTicketScreen.addFilter"
        disabled={!month.valueSelected}
        onPress={onPressBtnContinue}
        style={pageStyles.wide}
      />
    </NVLHeaderWrapper>
  );
}
