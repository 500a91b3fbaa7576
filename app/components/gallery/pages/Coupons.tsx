import { Coupon } from "@/components/coupons/Coupon";
import { CouponCode } from "@/components/coupons/CouponCode";
import { parseCoupon } from "@/services/coupons/parse";

const hardToShow = {
  co_benefit: "$9.999.999,99 de descuento en la segunda unidad",
  co_title: "Heladeras, freezers, lavarropas y lavavajillas de todas las marcas y tamaños",
  co_usage: "Tienda Física",
  co_store: "Granplaza,Magno",
  co_valid_from: "2024-12-01",
  co_valid_until: "2024-12-31",
  co_limit: "$9.999.999,99",
  co_last_units: true,
};

export function Coupons() {
  const coupon = parseCoupon(hardToShow);
  return (
    <>
      <CouponCode coupon={coupon} code="DP4101-12345678" />
      <Coupon coupon={coupon} onPress={() => {}} />
      <Coupon coupon={parseCoupon({ co_title: "Sin fechas ni imagen" })} onPress={() => {}} />
    </>
  );
}
