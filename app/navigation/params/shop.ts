export type ShopTabs = {
  FooterHome: undefined;
  /** The tab that the screen opens with: 0 shows the promotions, 1 the banks' discounts. */
  MenuNav: { initialTab?: 0 | 1 } | undefined;
};
