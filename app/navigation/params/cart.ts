export type CartRoutes = {
  /** `groupId` names the sub-cart to show. Without `groupId` the first sub-cart is shown. */
  Cart: { groupId?: string; hasIncompatibility?: boolean; subcartType?: string } | undefined;
};
