import { createSlice } from "@reduxjs/toolkit";
import type { Avatar } from "@/services/account/types";
import { setterFor } from "@/store/setterFor";

type AvatarState = {
  /** The catalogue; null after a load that failed. */
  avatarList: Avatar[] | null;
  /** The catalogue or a change is under way. */
  loadingAvatar: boolean;
  userAvatar: Avatar | null;
};

const initialState: AvatarState = { avatarList: [], loadingAvatar: false, userAvatar: null };

const set = setterFor<AvatarState>();

export const avatarSlice = createSlice({
  name: "avatar",
  initialState,
  reducers: {
    setAllAvatars: set("avatarList"),
    setLoadingAvatar: set("loadingAvatar"),
    setAvatarUser: set("userAvatar"),
  },
});

export const { setAllAvatars, setLoadingAvatar, setAvatarUser } = avatarSlice.actions;
