import { createSelector, createSlice, type PayloadAction } from "@reduxjs/toolkit";
import type { Address, AddressPage, AddressType } from "@/services/delivery/types";

const PAGE_SIZE = 15;

const firstPage = {
  residentialCurrentPage: 1,
  residentialPageSize: PAGE_SIZE,
  residentialTotalPages: 1,
  residentialTotalElements: 0,
  residentialHasMore: false,
};

type AddressState = typeof firstPage & {
  lastResidentialAddresses: AddressPage | null;
  lastInvoiceAddresses: AddressPage | null;
  isLoadingLastUserAddresses: boolean;
  isLoadingResidentialAddresses: boolean;
  isLoadingInvoiceAddresses: boolean;
  /** This and `calledLastUserAddresses` are common to both kinds. */
  errorLastUserAddresses: string | null;
  calledLastUserAddresses: boolean;
  isLoadingDeleteAddress: boolean;
  errorDeleteAddress: string | null;
};

const initialState: AddressState = {
  ...firstPage,
  lastResidentialAddresses: null,
  lastInvoiceAddresses: null,
  isLoadingLastUserAddresses: false,
  isLoadingResidentialAddresses: false,
  isLoadingInvoiceAddresses: false,
  errorLastUserAddresses: null,
  calledLastUserAddresses: false,
  isLoadingDeleteAddress: false,
  errorDeleteAddress: null,
};

type Answer = { data: AddressPage; addressType: AddressType };
type Loading = { isLoading: boolean; addressType: AddressType };

export const addressSlice = createSlice({
  name: "address",
  initialState,
  reducers: {
    setIsLoadingLastUserAddresses(state, { payload }: PayloadAction<Loading>) {
      state.isLoadingLastUserAddresses = payload.isLoading;
      if (payload.addressType === "INVOICE") state.isLoadingInvoiceAddresses = payload.isLoading;
      else state.isLoadingResidentialAddresses = payload.isLoading;
    },
    setLastUserAddressesData(state, { payload: { data, addressType } }: PayloadAction<Answer>) {
      state.calledLastUserAddresses = true;
      state.errorLastUserAddresses = null;
      if (addressType === "INVOICE") state.lastInvoiceAddresses = data;
      else replaceResidential(state, data);
    },
    appendLastUserAddressesData(
      state,
      { payload }: PayloadAction<Answer & { requestedPage: number }>,
    ) {
      const { data, addressType, requestedPage } = payload;
      state.calledLastUserAddresses = true;
      state.errorLastUserAddresses = null;
      if (addressType === "RESIDENTIAL") return appendResidential(state, data, requestedPage);
      const held = state.lastInvoiceAddresses?.addresses ?? [];
      state.lastInvoiceAddresses = { ...data, addresses: [...held, ...data.addresses] };
    },
    setErrorLastUserAddresses(state, { payload }: PayloadAction<string>) {
      state.errorLastUserAddresses = payload;
      state.isLoadingLastUserAddresses = false;
    },
    /** Without a kind it clears both. */
    clearLastUserAddresses(state, { payload: kind }: PayloadAction<AddressType | undefined>) {
      if (kind !== "INVOICE") {
        Object.assign(state, firstPage);
        state.lastResidentialAddresses = null;
        state.isLoadingResidentialAddresses = false;
      }
      if (kind !== "RESIDENTIAL") {
        state.lastInvoiceAddresses = null;
        state.isLoadingInvoiceAddresses = false;
      }
      state.errorLastUserAddresses = null;
      state.calledLastUserAddresses = false;
      state.isLoadingLastUserAddresses = false;
    },

    setIsLoadingDeleteAddress(state, { payload }: PayloadAction<boolean>) {
      state.isLoadingDeleteAddress = payload;
    },
    setErrorDeleteAddress(state, { payload }: PayloadAction<string | null>) {
      state.errorDeleteAddress = payload;
      state.isLoadingDeleteAddress = false;
    },
  },
});

function setPaging(state: AddressState, pagination: NonNullable<AddressPage["pagination"]>) {
  const { page, size, totalResults } = pagination;
  state.residentialCurrentPage = page;
  state.residentialPageSize = size;
  state.residentialTotalElements = totalResults;
  state.residentialTotalPages = Math.ceil(totalResults / size);
  state.residentialHasMore = page < state.residentialTotalPages;
}

function replaceResidential(state: AddressState, page: AddressPage) {
  state.lastResidentialAddresses = page;
  if (page.pagination) setPaging(state, page.pagination);
  else Object.assign(state, firstPage, { residentialTotalElements: page.addresses.length });
}

function appendResidential(state: AddressState, page: AddressPage, requestedPage: number) {
  const held = state.lastResidentialAddresses?.addresses ?? [];
  const added = page.addresses.filter(({ id }) => !id || !held.some((one) => one.id === id));
  state.lastResidentialAddresses = { ...page, addresses: [...held, ...added] };
  if (page.pagination) {
    setPaging(state, { ...page.pagination, page: requestedPage });
    // A service that repeats itself would be asked for ever.
    state.residentialHasMore &&= added.length > 0;
  } else {
    state.residentialCurrentPage = requestedPage;
    state.residentialHasMore = added.length >= state.residentialPageSize;
  }
}

export const {
  setIsLoadingLastUserAddresses,
  setLastUserAddressesData,
  appendLastUserAddressesData,
  setErrorLastUserAddresses,
  clearLastUserAddresses,
  setIsLoadingDeleteAddress,
  setErrorDeleteAddress,
} = addressSlice.actions;

const NONE: Address[] = [];

const selectAddress = (state: { address: AddressState }) => state.address;

export const selectResidentialAddresses = createSelector(selectAddress, (state) => ({
  addresses: state.lastResidentialAddresses?.addresses ?? NONE,
  pagination: {
    currentPage: state.residentialCurrentPage,
    pageSize: state.residentialPageSize,
    totalPages: state.residentialTotalPages,
    totalElements: state.residentialTotalElements,
    hasMore: state.residentialHasMore,
  },
  isLoading: state.isLoadingResidentialAddresses,
  error: state.errorLastUserAddresses,
  called: state.calledLastUserAddresses,
}));

export const selectInvoiceAddresses = createSelector(selectAddress, (state) => ({
  addresses: state.lastInvoiceAddresses?.addresses ?? NONE,
  isLoading: state.isLoadingInvoiceAddresses,
  error: state.errorLastUserAddresses,
  called: state.calledLastUserAddresses,
}));
