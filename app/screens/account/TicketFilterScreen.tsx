import { Text } from "@/components/base/Text";
import { Picker } from "@/components/kit/Picker";
import { NVLHeaderWrapper } from "@/components/nvl/header/NVLHeaderWrapper";
import { NVLButton } from "@/components/nvl/NVLButton";
import { goBack } from "@/routes/ref";
import { pageStyles } from "@/screens/account/pageStyles";
import { OlderTicketsHint } from "@/screens/account/tickets/OlderTicketsHint";
import { useTicketsDate } from "@/screens/account/tickets/useTicketsDate";
import { translate } from "@/texts/translate";

export function TicketFilterScreen() {
  const { years, months, onPressBtnContinue } = useTicketsDate();
  return (
    <NVLHeaderWrapper
      titleTx="filterTicketScreen.filter"
      leftIcon="back"
      onLeftPress={goBack}
      styleChildren={pageStyles.padded}
    >
      <Text weight="bold" tx="filterTicketScreen.selectYearAndMonth" style={pageStyles.dark} />
      <Picker {...years} txLabel="filterTicketScreen.year" />
      <Picker {...months} txLabel="filterTicketScreen.month" disabled={!years.valueSelected} />
      <OlderTicketsHint title={translate("filterTicketScreen.important").trim()} />
      <NVLButton
        tx="filterTicketScreen.addFilter"
        disabled={!months.valueSelected}
        onPress={onPressBtnContinue}
        style={pageStyles.wide}
      />
    </NVLHeaderWrapper>
  );
}
