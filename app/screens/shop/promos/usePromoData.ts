import { useState } from "react";
import {
  getFilteredDiscounts,
  issuersOf,
  type options,
} from "@/screens/shop/promos/discountFilters";
import type { Weekday } from "@/services/shop/types";
import { useAppSelector } from "@/store/hooks";
import { selectPromoSections } from "@/store/shop/homeSections";

export function usePromoData() {
  const sections = useAppSelector(selectPromoSections);
  const promotions = useAppSelector(({ ecommerceHome }) => ecommerceHome.bankPromotions);
  const [discountFilter, setDiscountFilter] = useState<(typeof options)[number]>();
  /** A bank's or a card's name; empty for all of them. */
  const [selectedBank, setSelectedBank] = useState("");
  const [selectedDay, setSelectedDay] = useState<Weekday>("MONDAY");
  const filter = { discountFilter, selectedBank, selectedDay };
  return {
    sections,
    ...filter,
    setDiscountFilter,
    setSelectedBank,
    setSelectedDay,
    banks: issuersOf(promotions),
    getFilteredDiscounts: () => getFilteredDiscounts(promotions, filter),
  };
}
