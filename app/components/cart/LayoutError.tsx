import { StatusBar } from "react-native";
import { ErrorState } from "@/components/cart/ErrorState";
import { CheckoutHeader } from "@/components/checkout/CheckoutHeader";
import { SafeArea } from "@/components/kit/SafeArea";

type Props = { title: string; goBack?: () => void; onRetry?: () => void };

export function LayoutError({ title, goBack, onRetry }: Props) {
  return (
    <SafeArea>
      <StatusBar barStyle="dark-content" />
      <CheckoutHeader title={title} goBack={goBack} />
      <ErrorState onRefetch={onRetry} />
    </SafeArea>
  );
}
