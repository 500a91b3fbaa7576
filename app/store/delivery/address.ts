import { createSlice } from "@reduxjs/toolkit";

const initialState = {
  lastUserAddressData: null,
  lastResidentialAddresses: null,
  lastInvoiceAddresses: null,
  createUserAddressData: null,
  updateAddressData: null,
  deleteAddressData: null,
  isLoadingCreateUserAddress: false,
  isLoadingLastUserAddresses: false,
  isLoadingResidentialAddresses: false,
  isLoadingInvoiceAddresses: false,
  isLoadingUpdateAddress: false,
  isLoadingDeleteAddress: false,
  errorCreateUserAddress: null,
  errorLastUserAddresses: null,
  errorUpdateAddress: null,
  errorDeleteAddress: null,
  calledLastUserAddresses: false,
  residentialCurrentPage: 1,
  residentialPageSize: 15,
  residentialTotalPages: 1,
  residentialTotalElements: 0,
  residentialHasMore: false,
};

export const addressSlice = createSlice({
  name: "address",
  initialState,
  reducers: { resetAddressState: () => initialState },
});

export const { resetAddressState } = addressSlice.actions;
