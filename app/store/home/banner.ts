import { createSlice } from "@reduxjs/toolkit";

const initialState = { banners: [], loadedBanners: false, errorBanners: false };

export const bannerSlice = createSlice({ name: "banner", initialState, reducers: {} });
