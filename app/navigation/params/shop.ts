export type ShopTabs = {
  FooterHome: undefined;
  /** 0 opens the promotions, 1 the banks' discounts. */
  MenuNav: { initialTab?: 0 | 1 } | undefined;
};
