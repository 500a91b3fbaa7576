export type CouponRecord = {
  co_id: number;
  co_title: string;
  co_benefit: string;
  /** Where the coupon is valid: one of `Constants.BRANCH_OPTIONS`. */
  co_usage: string;
  /** Store formats, separated by commas. */
  co_store: string;
  co_valid_from: string;
  co_valid_until: string;
  co_terms: string;
  /** The discount's cap, ready to show. */
  co_limit: string;
  co_last_units: boolean;
  /** The picture of the coupon's badge. */
  co_tc?: { id: string; url: string };
  co_tc_name: string;
  /** With 3 or 4, every user gets a code of their own. */
  co_csv_type: number;
  co_coupon_code: string;
  /** The coupon's code at the tills. */
  co_number_dp: string;
  image: { ci_url: string };
  totalUses: number;
  usedUses: number;
  isActive: boolean;
  isUsed: boolean;
};

/** `coupon_code` is a code that the back end has assigned to this user. */
export type CouponEntry = { coupon: CouponRecord; coupon_code?: string };

/** The user's own code, or a text that says why there is none. */
export type CouponCodeAnswer = { cc_coupon_code: string } | string;

export const NO_AVAILABLE_CODES = "No available codes";

export type MonthlySavings = {
  month: string;
  year: string;
  abbr: string;
  /** The price of everything bought, before discounts. */
  totalAmount: number;
  totalSavings: number;
  categories: SavingsCategory[];
};

export type SavingsCategory = { title: string; icon: string; saving: number };
