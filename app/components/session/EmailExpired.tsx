import { SpokenText } from "@/components/base/SpokenText";
import { Text } from "@/components/base/Text";
import { useEcommerceNavigationContext } from "@/components/session/EcommerceNavigationProvider";
import { SheetButton } from "@/components/session/SheetButton";
import { SheetPage } from "@/components/session/SheetPage";
import { sheetTexts } from "@/components/session/sheetTexts";

export function EmailExpired() {
  const { resetNavigation } = useEcommerceNavigationContext();
  return (
    <SheetPage
      picture={require("@/assets/images/EmailExpired.svg")}
      buttons={<SheetButton tx="ecommerce.emailExpired.button" onPress={() => resetNavigation()} />}
    >
      <SpokenText
        accessibilityRole="header"
        tx="ecommerce.emailExpired.title"
        style={sheetTexts.title}
      />
      <Text tx="ecommerce.emailExpired.subtitle" style={sheetTexts.body} />
    </SheetPage>
  );
}
