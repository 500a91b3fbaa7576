import type { ReactNode } from "react";
import { LayoutCheckout } from "@/components/checkout/LayoutCheckout";
import { goBack } from "@/routes/ref";
import { translate } from "@/texts/translate";

export function PaymentFrame({ children }: { children: ReactNode }) {
  return (
    <LayoutCheckout
      title={translate("checkout.payment.title")}
      activeStep="payment"
      goBack={goBack}
      showFooter={false}
      hasOwnScroll
    >
      {children}
    </LayoutCheckout>
  );
}
