import { LayoutError } from "@/components/cart/LayoutError";
import { translate } from "@/texts/translate";

type Props = { title?: string; onRetry?: () => void; onGoBack?: () => void };

export function CheckoutErrorScreen({ title, onRetry, onGoBack }: Props) {
  return (
    <LayoutError
      title={title ?? translate("checkout.cart.title")}
      goBack={onGoBack}
      onRetry={onRetry}
    />
  );
}
