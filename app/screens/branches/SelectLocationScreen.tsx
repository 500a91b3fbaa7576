import { useState } from "react";
import { View } from "react-native";
import { Nothing } from "@/components/kit/Nothing";
import { Picker } from "@/components/kit/Picker";
import { Spinner } from "@/components/kit/Spinner";
import { NVLHeaderWrapper } from "@/components/nvl/header/NVLHeaderWrapper";
import { LinkButton } from "@/components/nvl/LinkButton";
import { NVLButton } from "@/components/nvl/NVLButton";
import { FormatChips } from "@/screens/branches/choice/FormatChips";
import { LastSearches } from "@/screens/branches/choice/LastSearches";
import { useLastSeeks } from "@/screens/branches/choice/useLastSeeks";
import { useScannerLocation } from "@/screens/branches/choice/useScannerLocation";
import { Heading } from "@/screens/branches/Heading";
import { pageStyles } from "@/screens/branches/pageStyles";
import { useWays } from "@/screens/branches/useWays";
import { useAppSelector } from "@/store/hooks";
import { translate } from "@/texts/translate";
import { useBackAction } from "@/utils/useBackAction";

export function SelectLocationScreen() {
  const choice = useScannerLocation();
  const isLoading = useAppSelector((state) => state.app.isLoading);
  useLastSeeks();
  useBackAction(choice.backAction);

  function content() {
    if (isLoading) return <Spinner />;
    return choice.provinces ? (
      <PlaceForm {...choice} />
    ) : (
      <Nothing preset="error" onRetry={choice.retry} />
    );
  }

  return (
    <NVLHeaderWrapper
      titleTx="scannerScreen.header"
      leftIcon="caretLeft"
      onLeftPress={choice.backAction}
    >
      {content()}
    </NVLHeaderWrapper>
  );
}

function PlaceForm({
  provinces = [],
  cities,
  province,
  city,
  ...choice
}: ReturnType<typeof useScannerLocation>) {
  const { open } = useWays();
  const [unfolded, setUnfolded] = useState<"province" | "city">();
  return (
    <View style={pageStyles.padded}>
      <Heading tx="scannerScreen.whereAreYou" size="lg" />
      <Picker
        txLabel="scannerScreen.province"
        placeholder={translate("scannerScreen.select")}
        data={provinces}
        valueSelected={province?.value}
        open={unfolded === "province"}
        setOpen={(isOpen) => setUnfolded(isOpen ? "province" : undefined)}
        onSelectItem={choice.handlePickerChangeProvince}
      />
      <Picker
        txLabel="scannerScreen.placeOrCity"
        placeholder={translate("scannerScreen.select")}
        data={cities}
        valueSelected={city?.value}
        disabled={!province || cities.length === 0}
        open={unfolded === "city"}
        setOpen={(isOpen) => setUnfolded(isOpen ? "city" : undefined)}
        onSelectItem={choice.handlePickerChangeCity}
      />
      <Heading tx="scannerScreen.selectType" />
      <FormatChips chosen={choice.selectedType} disabled={!city} onPress={choice.handlePressType} />
      <LinkButton
        title="scannerScreen.address"
        iconLeftProps={{ icon: "map" }}
        iconRightProps={{ icon: "caretRight" }}
        containerStyle={pageStyles.linkAtEnd}
        onPress={() => open("SearchBranch")}
      />
      <NVLButton
        tx="scannerScreen.continue"
        disabled={!city}
        onPress={choice.handleOnSelect}
        style={pageStyles.wide}
      />
      <LastSearches />
    </View>
  );
}
