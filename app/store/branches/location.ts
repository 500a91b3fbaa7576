import { createSlice, type PayloadAction } from "@reduxjs/toolkit";
import type { Position } from "@/platform/position/types";
import type { Branch, Place } from "@/services/branches/types";
import { setterFor } from "@/store/setterFor";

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

const set = setterFor<LocationState>();

export const locationSlice = createSlice({
  name: "location",
  initialState,
  reducers: {
    setAllProvinces: set("provinceList"),
    setCities: set("cityList"),
    /** An equal position keeps the record, so that nobody who watches it starts anew. */
    setUserLocation(state, { payload }: PayloadAction<Position>) {
      const { latitude, longitude } = state.userLocation ?? {};
      if (payload.latitude !== latitude || payload.longitude !== longitude) {
        state.userLocation = payload;
      }
    },
    setLoadingLocation: set("loadingLocation"),
    setSelectedBranch: set("selectedBranch"),
    setLoadingNearbyBranches: set("loadingNearbyBranches"),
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
