import { createSlice, type PayloadAction } from "@reduxjs/toolkit";
import type { Notification } from "@/services/notifications/NotificationApi";

type NotificationsState = {
  notificationList: Notification[];
  errorNotification: boolean;
  fetchedNotifications: boolean;
  countUnreadNotification: number;
  /** The list or the count is being loaded. */
  isLoadingNotifications: boolean;
};

const initialState: NotificationsState = {
  notificationList: [],
  errorNotification: false,
  fetchedNotifications: false,
  countUnreadNotification: 0,
  isLoadingNotifications: false,
};

export const notificationsSlice = createSlice({
  name: "notifications",
  initialState,
  reducers: {
    setNotifications(state, { payload }: PayloadAction<Notification[]>) {
      state.notificationList = payload;
      state.fetchedNotifications = true;
    },
    setErrorNotification(state, { payload }: PayloadAction<boolean>) {
      state.errorNotification = payload;
    },
    setCountUnreadNotification(state, { payload }: PayloadAction<number>) {
      state.countUnreadNotification = payload;
    },
    setIsLoadingNotifications(state, { payload }: PayloadAction<boolean>) {
      state.isLoadingNotifications = payload;
    },
  },
});

export const {
  setNotifications,
  setErrorNotification,
  setCountUnreadNotification,
  setIsLoadingNotifications,
} = notificationsSlice.actions;
