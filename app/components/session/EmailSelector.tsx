import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { SpokenText } from "@/components/base/SpokenText";
import { EcommerceEmailCard } from "@/components/session/EcommerceEmailCard";
import { useEcommerceNavigationContext } from "@/components/session/EcommerceNavigationProvider";
import { SheetButton } from "@/components/session/SheetButton";
import { SheetPage } from "@/components/session/SheetPage";
import { sheetTexts } from "@/components/session/sheetTexts";
import { useEmailList, usePresentEmail } from "@/components/session/useEcommerceEmailLogic";
import type { EmailEntry } from "@/services/session/types";
import { useAppDispatch } from "@/store/hooks";
import { setSelectedEmail } from "@/store/session/ecommerce";
import { translate } from "@/texts/translate";
import { spacing } from "@/theme/spacing";

/** A choice counts only after a press on the button. */
export function EmailSelector() {
  const { emails } = useEmailList();
  const present = usePresentEmail();
  const [touched, setTouched] = useState<EmailEntry>();
  const { replace } = useEcommerceNavigationContext();
  const dispatch = useAppDispatch();
  const chosen = touched ?? present;

  function handleContinue() {
    if (chosen) dispatch(setSelectedEmail(chosen));
    replace("Email");
  }

  return (
    <SheetPage
      buttons={<SheetButton tx="ecommerce.multiEmails.continue" onPress={handleContinue} />}
    >
      <SpokenText tx="ecommerce.emailSelector.title" style={sheetTexts.body} />
      <View
        accessibilityLabel={translate("ecommerce.emailSelector.title")}
        accessibilityRole="radiogroup"
        style={styles.list}
      >
        {emails.map((entry) => (
          <EcommerceEmailCard
            key={entry.email}
            checkbox
            email={entry}
            primary={entry.email === chosen?.email}
            onPress={() => setTouched(entry)}
          />
        ))}
      </View>
    </SheetPage>
  );
}

const styles = StyleSheet.create({ list: { gap: spacing.small } });
