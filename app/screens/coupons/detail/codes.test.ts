import { expect, it } from "vitest";
import { shownCodeOf } from "@/screens/coupons/detail/codes";
import { parseCoupon } from "@/services/coupons/parse";

const own = { cc_coupon_code: "OWN" };

it.each([
  [{ co_csv_type: 4, co_coupon_code: "ALL" }, own, "OWN"],
  [{ co_csv_type: 1, co_coupon_code: "ALL" }, own, "ALL"],
  [{ co_csv_type: 3, co_coupon_code: "ALL" }, null, "ALL"],
  [{ co_csv_type: 3 }, null, "ASSIGNED"],
  [{ co_csv_type: 3, co_coupon_code: "ALL" }, "Try again later", ""],
  [{ co_csv_type: 3 }, { cc_coupon_code: "" }, ""],
])("shows for %j with the answer %j the code %j", (record, answer, code) => {
  expect(shownCodeOf({ coupon: parseCoupon(record), coupon_code: "ASSIGNED" }, answer)).toBe(code);
});
