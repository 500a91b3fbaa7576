import { createSlice } from "@reduxjs/toolkit";

/** `av_filename` is the address of the picture. */
type Avatar = { av_id: number; av_filename: string };

type UserAvatarState = { userAvatar: Avatar | null; fetchedUserAvatar: boolean };

const noUserAvatar: UserAvatarState = { userAvatar: null, fetchedUserAvatar: false };

const initialState = { ...noUserAvatar, avatarList: [], loadingAvatar: false, errorAvatar: false };

export const avatarSlice = createSlice({
  name: "avatar",
  initialState,
  reducers: {
    /** Forgets the user's own avatar; the catalogue stays. */
    resetAvatar: (state) => ({ ...state, ...noUserAvatar }),
  },
});

export const { resetAvatar } = avatarSlice.actions;
