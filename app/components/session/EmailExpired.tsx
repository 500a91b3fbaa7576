import { Text } from "@/components/base/Text";
import { NVLButton } from "@/components/nvl/NVLButton";
import { useEcommerceNavigationContext } from "@/components/session/EcommerceNavigationProvider";
import { SheetPage } from "@/components/session/SheetPage";
import { SheetPicture } from "@/components/session/SheetPicture";
import { sheetTexts } from "@/components/session/sheetTexts";

export function EmailExpired() {
  const { reset } = useEcommerceNavigationContext();
  return (
    <SheetPage buttons={<NVLButton tx="ecommerce.emailExpired.button" onPress={() => reset()} />}>
      <SheetPicture source={require("fluentui-emoji/icons/modern/hourglass-done.svg")} />
      <Text accessibilityRole="header" tx="ecommerce.emailExpired.title" style={sheetTexts.title} />
      <Text tx="ecommerce.emailExpired.subtitle" style={sheetTexts.body} />
    </SheetPage>
  );
}
