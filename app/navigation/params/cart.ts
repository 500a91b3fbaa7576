export type CartRoutes = {
  /** `groupId` names the sub-cart to show; without it the first one is shown. */
  Cart: { groupId?: string; hasIncompatibility?: boolean; subcartType?: string } | undefined;
};
