import { createSlice, type PayloadAction } from "@reduxjs/toolkit";
import type { Avatar } from "@/services/account/types";

type AvatarState = {
  /** The catalogue; null after a load that failed. */
  avatarList: Avatar[] | null;
  /** The catalogue or a change is under way. */
  loadingAvatar: boolean;
  userAvatar: Avatar | null;
};

const initialState: AvatarState = { avatarList: [], loadingAvatar: false, userAvatar: null };

export const avatarSlice = createSlice({
  name: "avatar",
  initialState,
  reducers: {
    setAllAvatars(state, { payload }: PayloadAction<Avatar[] | null>) {
      state.avatarList = payload;
    },
    setLoadingAvatar(state, { payload }: PayloadAction<boolean>) {
      state.loadingAvatar = payload;
    },
    setAvatarUser(state, { payload }: PayloadAction<Avatar | null>) {
      state.userAvatar = payload;
    },
  },
});

export const { setAllAvatars, setLoadingAvatar, setAvatarUser } = avatarSlice.actions;
