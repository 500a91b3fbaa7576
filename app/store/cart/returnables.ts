import { createSlice, type PayloadAction } from "@reduxjs/toolkit";
import type { ReturnableProduct } from "@/services/cart/types";
import { setterFor } from "@/store/setterFor";
import type { RootState } from "@/store/store";

type ReturnablesState = {
  products: ReturnableProduct[];
  /** Whether the containers of each cart line are handed back; null while not chosen. */
  selections: Record<string, boolean | null>;
  isLoading: boolean;
  error: string | null;
  isSubmitting: boolean;
  /** The shopper has answered the question about the containers of the open sub-cart. */
  hasUserConfirmed: boolean;
};

type Choice<Lines> = PayloadAction<Lines & { returnsContainers: boolean }>;

const initialState: ReturnablesState = {
  products: [],
  selections: {},
  isLoading: false,
  error: null,
  isSubmitting: false,
  hasUserConfirmed: false,
};

const unchosen = (products: ReturnableProduct[]) =>
  Object.fromEntries(products.map(({ id }) => [id, null]));

const set = setterFor<ReturnablesState>();

export const returnablesSlice = createSlice({
  name: "returnables",
  initialState,
  reducers: {
    resetReturnables: () => initialState,
    setReturnableProducts(state, { payload }: PayloadAction<ReturnableProduct[]>) {
      state.products = payload;
      state.selections = unchosen(payload);
    },
    setContainerSelection(state, { payload }: Choice<{ cartItemID: string }>) {
      state.selections[payload.cartItemID] = payload.returnsContainers;
    },
    setMultipleContainerSelections(state, { payload }: Choice<{ cartItemIDs: string[] }>) {
      for (const id of payload.cartItemIDs) state.selections[id] = payload.returnsContainers;
    },
    resetSelectionsOnly(state) {
      state.selections = unchosen(state.products);
      state.error = null;
      state.isSubmitting = false;
    },
    setLoading: set("isLoading"),
    setSubmitting: set("isSubmitting"),
    setError: set("error"),
    setUserConfirmed: set("hasUserConfirmed"),
  },
});

export const {
  resetReturnables,
  setReturnableProducts,
  setContainerSelection,
  setMultipleContainerSelections,
  resetSelectionsOnly,
  setLoading,
  setSubmitting,
  setError,
  setUserConfirmed,
} = returnablesSlice.actions;

export const selectReturnableProducts = ({ returnables }: RootState) => returnables.products;
export const selectContainerSelections = ({ returnables }: RootState) => returnables.selections;
export const selectReturnablesLoading = ({ returnables }: RootState) => returnables.isLoading;
export const selectReturnablesError = ({ returnables }: RootState) => returnables.error;
export const selectMustAnswer = ({ returnables }: RootState) =>
  !returnables.hasUserConfirmed && !returnables.isLoading && returnables.products.length > 0;
export const selectIsSubmitting = ({ returnables }: RootState) => returnables.isSubmitting;
export const selectHasUserConfirmed = ({ returnables }: RootState) => returnables.hasUserConfirmed;
export const selectAllSelectionsComplete = ({ returnables }: RootState) =>
  !Object.values(returnables.selections).includes(null);
