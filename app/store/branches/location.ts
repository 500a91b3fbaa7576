import { createSlice, type PayloadAction } from "@reduxjs/toolkit";
import type { Position } from "@/platform/position/types";
import type { Branch, Place } from "@/services/branches/types";
import { setterFor } from "@/store/setterFor";

type LocationState = {
  provinceList: Place[];
  errorProvinces: boolean;
  /** Null after a failed load. */
  cityList: Place[] | null;
  loadingDataCity: boolean;
  /** Where the phone was last, or where the online shop delivers to. */
  userLocation: Position | null;
  loadingLocation: boolean;
  geolocationHasPermissions: boolean;
  /** The permission is missing, or the position could not be read. */
  permissionError: boolean;
  /** The calculator's branch, not the price scanner's. */
  selectedBranch: Branch | null;
  loadingNearbyBranches: boolean;
  errorNearbyBranches: string | null;
};

const initialState: LocationState = {
  provinceList: [],
  errorProvinces: false,
  cityList: [],
  loadingDataCity: false,
  userLocation: null,
  loadingLocation: false,
  geolocationHasPermissions: false,
  permissionError: false,
  selectedBranch: null,
  loadingNearbyBranches: false,
  errorNearbyBranches: null,
};

const set = setterFor<LocationState>();

export const locationSlice = createSlice({
  name: "location",
  initialState,
  reducers: {
    setAllProvinces: set("provinceList"),
    setErrorProvinces: set("errorProvinces"),
    setCities: set("cityList"),
    setLoadingCity: set("loadingDataCity"),
    /** An equal position keeps the old object, so that no component is drawn again. */
    setUserLocation(state, { payload }: PayloadAction<Position>) {
      const { latitude, longitude } = state.userLocation ?? {};
      if (payload.latitude !== latitude || payload.longitude !== longitude) {
        state.userLocation = payload;
      }
    },
    setLoadingLocation: set("loadingLocation"),
    setGeolocationPermissions: set("geolocationHasPermissions"),
    setPermissionError: set("permissionError"),
    setSelectedBranch: set("selectedBranch"),
    setLoadingNearbyBranches: set("loadingNearbyBranches"),
    setErrorNearbyBranches: set("errorNearbyBranches"),
    resetLocationState: () => initialState,
  },
});

export const {
  setAllProvinces,
  setErrorProvinces,
  setCities,
  setLoadingCity,
  setUserLocation,
  setLoadingLocation,
  setGeolocationPermissions,
  setPermissionError,
  setSelectedBranch,
  setLoadingNearbyBranches,
  setErrorNearbyBranches,
  resetLocationState,
} = locationSlice.actions;
