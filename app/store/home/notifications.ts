import { createSlice, type PayloadAction } from "@reduxjs/toolkit";
import type { Notification } from "@/services/notifications/NotificationApi";
import { setterFor } from "@/store/setterFor";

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

const set = setterFor<NotificationsState>();

export const notificationsSlice = createSlice({
  name: "notifications",
  initialState,
  reducers: {
    setNotifications(state, { payload }: PayloadAction<Notification[]>) {
      state.notificationList = payload;
      state.fetchedNotifications = true;
    },
    setErrorNotification: set("errorNotification"),
    setCountUnreadNotification: set("countUnreadNotification"),
    setIsLoadingNotifications: set("isLoadingNotifications"),
  },
});

export const {
  setNotifications,
  setErrorNotification,
  setCountUnreadNotification,
  setIsLoadingNotifications,
} = notificationsSlice.actions;
