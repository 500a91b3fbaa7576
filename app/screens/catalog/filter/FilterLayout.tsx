import type { ReactNode } from "react";
import { ScrollView } from "react-native";
import { LayoutPLP } from "@/components/catalog/LayoutPLP";
import { TitleRow } from "@/components/catalog/TitleRow";
import { CallToActionBar } from "@/components/kit/CallToActionBar";
import { CustomButton } from "@/components/kit/CustomButton";
import { translate } from "@/texts/translate";

type Props = {
  onBackPress: () => void;
  onReset: () => void;
  onApply: () => void;
  children: ReactNode;
};

export function FilterLayout({ onBackPress, onReset, onApply, children }: Props) {
  const restore = translate("plp-filter.btnText.restore");
  return (
    <LayoutPLP>
      <TitleRow title="plp-filter.header.title" onBackPress={onBackPress} />
      <ScrollView>{children}</ScrollView>
      <CallToActionBar
        orientation="horizontal"
        actions={[
          <CustomButton key="reset" type="outlined" title={restore} onPress={onReset} />,
          <CustomButton
            key="apply"
            title={translate("plp-filter.btnText.apply")}
            onPress={onApply}
          />,
        ]}
      />
    </LayoutPLP>
  );
}
