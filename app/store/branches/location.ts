import { createSlice, type PayloadAction } from "@reduxjs/toolkit";

/** In decimal degrees. */
type Position = { latitude: number; longitude: number };

type LocationState = {
  provinceList: never[];
  cityList: never[];
  loadingDataCity: boolean;
  /** Where the phone was last, or where the online shop delivers to. */
  userLocation: Position | null;
  geolocationHasPermissions: boolean;
  loadingLocation: boolean;
  permissionError: boolean;
  selectedBranch: null;
  loadingNearbyBranches: boolean;
  errorNearbyBranches: null;
};

const initialState: LocationState = {
  provinceList: [],
  cityList: [],
  loadingDataCity: false,
  userLocation: null,
  geolocationHasPermissions: false,
  loadingLocation: false,
  permissionError: false,
  selectedBranch: null,
  loadingNearbyBranches: false,
  errorNearbyBranches: null,
};

export const locationSlice = createSlice({
  name: "location",
  initialState,
  reducers: {
    resetLocationState: () => initialState,
    /** An equal position keeps the record, so that nobody who watches it starts anew. */
    setUserLocation(state, { payload }: PayloadAction<Position>) {
      const { latitude, longitude } = state.userLocation ?? {};
      if (payload.latitude !== latitude || payload.longitude !== longitude) {
        state.userLocation = payload;
      }
    },
  },
});

export const { resetLocationState, setUserLocation } = locationSlice.actions;
