import { createSlice, type PayloadAction } from "@reduxjs/toolkit";

type NotificationsState = {
  notificationList: unknown[];
  fetchedNotifications: boolean;
  countUnreadNotification: number;
};

const initialState: NotificationsState = {
  notificationList: [],
  fetchedNotifications: false,
  countUnreadNotification: 0,
};

export const notificationsSlice = createSlice({
  name: "notifications",
  initialState,
  reducers: {
    setNotifications(state, { payload }: PayloadAction<unknown[]>) {
      state.notificationList = payload;
      state.fetchedNotifications = true;
    },
    setCountUnreadNotification(state, { payload }: PayloadAction<number>) {
      state.countUnreadNotification = payload;
    },
  },
});

export const { setNotifications, setCountUnreadNotification } = notificationsSlice.actions;
