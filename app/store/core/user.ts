import { createSlice, type PayloadAction } from "@reduxjs/toolkit";
import type { User } from "@/services/user/types";

type UserState = { user: User | null };

const initialState: UserState = { user: null };

export const userSlice = createSlice({
  name: "user",
  initialState,
  reducers: {
    setUser(state, { payload }: PayloadAction<User | null>) {
      state.user = payload;
    },
    setReadNotificationDate(state, { payload }: PayloadAction<string>) {
      if (state.user) state.user.readNotification = payload;
    },
  },
});

export const { setUser, setReadNotificationDate } = userSlice.actions;
