import { createSlice, type PayloadAction } from "@reduxjs/toolkit";
import type { StoreBanner } from "@/services/home/types";

type BannerState = {
  banners: StoreBanner[];
  loadedBanners: boolean;
  errorBanners: boolean;
};

const initialState: BannerState = { banners: [], loadedBanners: false, errorBanners: false };

export const bannerSlice = createSlice({
  name: "banner",
  initialState,
  reducers: {
    setBanners(state, { payload }: PayloadAction<StoreBanner[]>) {
      state.banners = payload;
      state.loadedBanners = true;
    },
    setErrorBanners(state, { payload }: PayloadAction<boolean>) {
      state.errorBanners = payload;
    },
  },
});

export const { setBanners, setErrorBanners } = bannerSlice.actions;
