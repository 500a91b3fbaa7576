export type ShopTabs = {
  FooterHome: undefined;
  /** 0 shows the promotions, 1 the banks' discounts. */
  MenuNav: { initialTab?: 0 | 1 } | undefined;
};
