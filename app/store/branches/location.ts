import { createSlice, type PayloadAction } from "@reduxjs/toolkit";
import type { Position } from "@/platform/position/types";
import type { Branch, Place } from "@/services/branches/types";

type LocationState = {
  /** Null after a failed load; so is `cityList`. */
  provinceList: Place[] | null;
  cityList: Place[] | null;
  /** Where the phone was last, or where the online shop delivers to. */
  userLocation: Position | null;
  loadingLocation: boolean;
  /** The nearest one, at which the calculator values. The price scanner has its own. */
  selectedBranch: Branch | null;
  loadingNearbyBranches: boolean;
};

const initialState: LocationState = {
  provinceList: [],
  cityList: [],
  userLocation: null,
  loadingLocation: false,
  selectedBranch: null,
  loadingNearbyBranches: false,
};

export const locationSlice = createSlice({
  name: "location",
  initialState,
  reducers: {
    setAllProvinces(state, { payload }: PayloadAction<Place[] | null>) {
      state.provinceList = payload;
    },
    setCities(state, { payload }: PayloadAction<Place[] | null>) {
      state.cityList = payload;
    },
    /** An equal position keeps the record, so that nobody who watches it starts anew. */
    setUserLocation(state, { payload }: PayloadAction<Position>) {
      const { latitude, longitude } = state.userLocation ?? {};
      if (payload.latitude !== latitude || payload.longitude !== longitude) {
        state.userLocation = payload;
      }
    },
    setLoadingLocation(state, { payload }: PayloadAction<boolean>) {
      state.loadingLocation = payload;
    },
    setSelectedBranch(state, { payload }: PayloadAction<Branch | null>) {
      state.selectedBranch = payload;
    },
    setLoadingNearbyBranches(state, { payload }: PayloadAction<boolean>) {
      state.loadingNearbyBranches = payload;
    },
  },
});

export const {
  setAllProvinces,
  setCities,
  setUserLocation,
  setLoadingLocation,
  setSelectedBranch,
  setLoadingNearbyBranches,
} = locationSlice.actions;
