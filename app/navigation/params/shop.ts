export type ShopTabs = {
  FooterHome: undefined;
  /** `initialTab` 0 opens the promotions, 1 the banks' discounts. */
  MenuNav: { initialTab?: 0 | 1 } | undefined;
};
