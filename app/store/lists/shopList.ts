import { createSlice, original, type PayloadAction } from "@reduxjs/toolkit";
import { shallowEqual } from "react-redux";
import type { ListItem, ListMember, ShoppingList } from "@/services/lists/types";
import { setterFor } from "@/store/setterFor";

type UserInfo = { name: string; userRole: string };

type ShopListState = {
  shopingLists: ShoppingList[];
  isLoadingShopList: boolean;
  /** The list that was opened last; empty when there is none. */
  shopListId: string;
  shopListProducts: ListItem[];
  memberList: ListMember[];
  /** The user's name and role in the open list. */
  shopListUserInfo: UserInfo | null;
  isLoadingMemberList: boolean;
  /** The camera or the typed search was opened to add a product to the open list. */
  isAddingNewProduct: boolean;
  /** A scanned code added nothing, and the user has not been told yet. */
  errorScanning: boolean;
};

const initialState: ShopListState = {
  shopingLists: [],
  isLoadingShopList: false,
  shopListId: "",
  shopListProducts: [],
  memberList: [],
  shopListUserInfo: null,
  isLoadingMemberList: false,
  isAddingNewProduct: false,
  errorScanning: false,
};

const set = setterFor<ShopListState>();

export const shopListSlice = createSlice({
  name: "shopList",
  initialState,
  reducers: {
    setShopingLists: set("shopingLists"),
    setIsLoadingShopList: set("isLoadingShopList"),
    /** A role in one list must never count in another. */
    setShopListId(state, { payload }: PayloadAction<string>) {
      if (payload === state.shopListId) return;
      state.shopListId = payload;
      state.memberList = [];
      state.shopListUserInfo = null;
    },
    /** What is as it was stays the same object, so it is not drawn again. */
    setShopListProducts(state, { payload }: PayloadAction<ListItem[]>) {
      const held = original(state)?.shopListProducts ?? [];
      const byId = new Map(held.map((item) => [item.id, item]));
      const items = payload.map((item) => {
        const before = byId.get(item.id);
        return before && shallowEqual(before, item) ? before : item;
      });
      // Every write comes twice: at once, and again when the server has stored it.
      if (!shallowEqual(held, items)) state.shopListProducts = items;
    },
    setMemberList: set("memberList"),
    deleteMember(state, { payload }: PayloadAction<string>) {
      state.memberList = state.memberList.filter(({ userId }) => userId !== payload);
    },
    setShopListUserInfo: set("shopListUserInfo"),
    setLoadingMemberList: set("isLoadingMemberList"),
    setIsAddingNewProduct: set("isAddingNewProduct"),
    setErrorScanning: set("errorScanning"),
  },
});

export const {
  setShopingLists,
  setIsLoadingShopList,
  setShopListId,
  setShopListProducts,
  setMemberList,
  deleteMember,
  setShopListUserInfo,
  setLoadingMemberList,
  setIsAddingNewProduct,
  setErrorScanning,
} = shopListSlice.actions;
