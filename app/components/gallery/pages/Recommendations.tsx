import { useState } from "react";
import { Text } from "@/components/base/Text";
import { AcceptedRecommendationsChip } from "@/components/home/AcceptedRecommendationsChip";
import { AppRecommendationCouponsCard } from "@/components/home/AppRecommendationCouponsCard";
import { AppRecommendationHomeCard } from "@/components/home/AppRecommendationHomeCard";
import { VoucherCard } from "@/components/home/VoucherCard";

export function Recommendations() {
  const [presses, setPresses] = useState(0);
  const onPress = () => setPresses(presses + 1);
  const voucher = { title: "$1.000 de descuento", onPress };
  return (
    <>
      <Text text={`Toques: ${presses}`} />
      <AppRecommendationHomeCard onPress={onPress} />
      <AppRecommendationCouponsCard onPress={onPress} />
      <AcceptedRecommendationsChip accepted={2} total={5} onPress={onPress} />
      <VoucherCard {...voucher} source="recomendador" expirationDate="2099-03-05" />
      <VoucherCard {...voucher} source="referido" expirationDate="2020-03-05" />
    </>
  );
}
