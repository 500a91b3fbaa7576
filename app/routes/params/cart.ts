export type CartRoutes = {
  /** `groupId` names the sub-cart to show. */
  Cart: { groupId?: string; hasIncompatibility?: boolean; subcartType?: string } | undefined;
};
