export type ListsRoutes = {
  ShopList: undefined;
  ShopListMain: undefined;
  /** `ean` is a scanned bar code to add to the list. */
  ShopingListDetailScreen: { listId: string; name?: string; shopListName?: string; ean?: string };
  InviteToListScreen: { listId: string };
};

export type ListsGuestRoutes = {
  ShopListGuest: undefined;
};
