import { createSlice, type PayloadAction } from "@reduxjs/toolkit";
import type { PricedCoupon, PricedItem, PricedList, ScannedLine } from "@/services/branches/types";
import { setterFor } from "@/store/setterFor";

type ErrorKind = "server" | "not-found" | "coupon-not-found" | null;

/** What waits for its turn or its answer. "list" values all lines, "total" what a removal left. */
export type Operation =
  { kind: "read" | "list" | "total" } | { kind: "add" | "quantity"; barcode: string };

type PricedListState = {
  /** What the user has in the trolley, with edits that the back end has not answered yet. */
  scannedList: ScannedLine[];
  /** The rows of the last valuation, without those removed since. */
  pricedList: PricedItem[];
  /** The last valuation as it came: where failed edits go back to. Null until one was read. */
  pricedListGlobalInfo: PricedList | null;
  loading: boolean;
  loadingBarcodes: string[];
  scannerAddLoading: boolean;
  errorKind: ErrorKind;
  highlightedBarcode: string | null;
  /** The codes entered, oldest first. */
  coupons: string[];
  pricedCoupons: PricedCoupon[];
};

const initialState: PricedListState = {
  scannedList: [],
  pricedList: [],
  pricedListGlobalInfo: null,
  loading: false,
  loadingBarcodes: [],
  scannerAddLoading: false,
  errorKind: null,
  highlightedBarcode: null,
  coupons: [],
  pricedCoupons: [],
};

export function linesOf(items: ScannedLine[]): ScannedLine[] {
  return items.map(({ barcode, quantity }) => ({ barcode, quantity }));
}

const set = setterFor<PricedListState>();

export const pricedListSlice = createSlice({
  name: "pricedList",
  initialState,
  reducers: {
    setUnderWay(state, { payload }: PayloadAction<Operation[]>) {
      state.loading = payload.some(({ kind }) => kind === "read" || kind === "list");
      state.scannerAddLoading = payload.some(({ kind }) => kind === "add");
      state.loadingBarcodes = payload.flatMap((one) => ("barcode" in one ? [one.barcode] : []));
    },
    /** `lines` are given where the user has edited the list since it was sent. */
    setValuation(state, { payload }: PayloadAction<{ list: PricedList; lines?: ScannedLine[] }>) {
      const { list, lines = linesOf(list.items) } = payload;
      if (state.errorKind === "server") state.errorKind = null;
      state.pricedListGlobalInfo = list;
      state.scannedList = lines;
      state.pricedList = list.items.filter((item) =>
        lines.some((line) => line.barcode === item.barcode),
      );
    },
    undoEdits(state) {
      state.pricedList = state.pricedListGlobalInfo?.items ?? [];
      state.scannedList = linesOf(state.pricedList);
    },
    clearPricedList(state) {
      state.pricedList = [];
    },
    clearScannedList(state) {
      state.scannedList = [];
    },
    setScannedListItemQuantity(state, { payload }: PayloadAction<ScannedLine>) {
      const line = state.scannedList.find(({ barcode }) => barcode === payload.barcode);
      if (line) line.quantity = payload.quantity;
      else state.scannedList.push(payload);
    },
    removeScannedProduct(state, { payload }: PayloadAction<string>) {
      state.scannedList = state.scannedList.filter(({ barcode }) => barcode !== payload);
      state.pricedList = state.pricedList.filter(({ barcode }) => barcode !== payload);
    },
    setErrorKind: set("errorKind"),
    setHighlightedBarcode: set("highlightedBarcode"),
    setCoupons(state, { payload }: PayloadAction<string>) {
      if (!state.coupons.includes(payload)) state.coupons.push(payload);
    },
    /** The one entered last. */
    removeCoupon(state) {
      state.coupons.pop();
    },
    removeCouponByCode(state, { payload }: PayloadAction<string>) {
      state.coupons = state.coupons.filter((code) => code !== payload);
      state.pricedCoupons = state.pricedCoupons.filter(({ couponId }) => couponId !== payload);
    },
    setPricedCoupons: set("pricedCoupons"),
  },
});

export const {
  setUnderWay,
  setValuation,
  undoEdits,
  clearPricedList,
  clearScannedList,
  setScannedListItemQuantity,
  removeScannedProduct,
  setErrorKind,
  setHighlightedBarcode,
  setCoupons,
  removeCoupon,
  removeCouponByCode,
  setPricedCoupons,
} = pricedListSlice.actions;
