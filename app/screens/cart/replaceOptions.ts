import type { OrderForm, ReplacementPreference } from "@/services/cart/types";
import { translate } from "@/texts/translate";

export type ReplaceOption = { code: ReplacementPreference; title: string; description: string };

const OPTIONS = [
  ["CONTACT_ME", "contactMe"],
  ["DO_NOT_REPLACE", "noReplace"],
  ["NORVALE_CRITERION", "norvaleCriteria"],
] as const;

export const replaceOptions: ReplaceOption[] = OPTIONS.map(([code, key]) => ({
  code,
  title: translate(`checkout.cart.replaceProduct.options.${key}.title`),
  description: translate(`checkout.cart.replaceProduct.options.${key}.description`),
}));

export function replaceOptionOf(cart: OrderForm | null): ReplaceOption | undefined {
  return replaceOptions.find(
    ({ code }) => code === cart?.checkoutCustomData?.replacementPreference,
  );
}
