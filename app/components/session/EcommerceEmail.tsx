import { Text } from "@/components/base/Text";
import { EcommerceEmailCard } from "@/components/session/EcommerceEmailCard";
import { SheetButton } from "@/components/session/SheetButton";
import { SheetPage } from "@/components/session/SheetPage";
import { sheetTexts } from "@/components/session/sheetTexts";
import { useEcommerceEmailLogic } from "@/components/session/useEcommerceEmailLogic";

export function EcommerceEmail() {
  const { isLoading, emailToDisplay, hasMultipleEmails, ...actions } = useEcommerceEmailLogic();
  return (
    <SheetPage
      buttons={
        <SheetButton
          tx="ecommerce.multiEmails.continue"
          disabled={isLoading || !emailToDisplay}
          onPress={actions.handleContinue}
        />
      }
    >
      <Text tx="ecommerce.multiEmails.subtitle" style={sheetTexts.body} />
      {isLoading || emailToDisplay ? (
        <EcommerceEmailCard primary email={emailToDisplay} loading={isLoading} />
      ) : (
        <SheetButton preset="reversed" tx="ecommerce.error.retry" onPress={actions.handleRetry} />
      )}
      {hasMultipleEmails && (
        <SheetButton
          preset="ghost"
          tx="ecommerce.multiEmails.change"
          onPress={actions.handleChangeEmail}
        />
      )}
    </SheetPage>
  );
}
