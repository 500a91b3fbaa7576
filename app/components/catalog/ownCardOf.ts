import type { ProductBenefit } from "@/services/catalog/types";

/** The `type` that `NVLPromoTag` needs for a benefit of Norvale's own cards. */
export function ownCardOf({ type }: Pick<ProductBenefit, "type">) {
  if (type === "MY_NORVALE_CREDIT_CARD") return "credit";
  if (type === "MY_NORVALE_PREPAID_CARD") return "prepaid";
}
