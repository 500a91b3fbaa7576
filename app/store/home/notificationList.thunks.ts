import { Constants } from "@/config/constants/Constants";
import { isRecord } from "@/services/http/read";
import { NotificationApi } from "@/services/notifications/NotificationApi";
import { setReadNotificationDate } from "@/store/core/user";
import {
  setCountUnreadNotification,
  setErrorNotification,
  setIsLoadingNotifications,
  setNotifications,
} from "@/store/home/notifications";
import { untilLogout } from "@/store/lateAnswers";
import type { AppThunk } from "@/store/store";
import { sessionNumber } from "@/utils/sessionNumber";
import { load, save } from "@/utils/storage";

const { USER_INFO } = Constants.ASYNC_STORAGE;

/** Whether the list came. */
export const getNotications = () =>
  untilLogout(async (send) => {
    send(setIsLoadingNotifications(true));
    const result = await new NotificationApi().getNotification();
    if (result.kind === "ok") {
      send(setNotifications(result.data));
    } else if (result.kind !== "not-sent") {
      // Had the back end not been asked at all, what it said last would still hold.
      send(setNotifications([]));
      send(setCountUnreadNotification(0));
    }
    send(setErrorNotification(result.kind !== "ok"));
    send(setIsLoadingNotifications(false));
    return result.kind === "ok";
  });

/** Marks all as read; the user carries the instant, on the phone too. */
export function readNotications(): AppThunk<Promise<void>> {
  return async (dispatch) => {
    const session = sessionNumber();
    const result = await new NotificationApi().readNotification();
    const stored = await load(USER_INFO);
    if (session !== sessionNumber() || !isRecord(stored)) return;
    const readNotification = result.kind === "ok" && result.data;
    dispatch(setErrorNotification(!readNotification));
    if (!readNotification) return;
    dispatch(setCountUnreadNotification(0));
    dispatch(setReadNotificationDate(readNotification));
    await save(USER_INFO, { ...stored, readNotification });
  };
}
