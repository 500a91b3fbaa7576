import { useEffect, useEffectEvent, useLayoutEffect, useState } from "react";
import type { AppNavigation } from "@/navigation/params";
import { getNotications, readNotications } from "@/store/home/notificationList.thunks";
import { useAppDispatch, useAppSelector } from "@/store/hooks";

/** The header's arrow, the phone's button and the swipe; following a notification is none. */
const STEPS_BACK = ["GO_BACK", "POP"];

/** Loads the list whenever it opens or its count changes; a step back marks everything as read. */
export function useNotifications(navigation: AppNavigation) {
  const dispatch = useAppDispatch();
  const notifications = useAppSelector((state) => state.notifications);
  const { countUnreadNotification: count, notificationList } = notifications;
  const lastRead = useAppSelector((state) => state.user.user?.readNotification ?? "");

  /** Undefined until the list has answered. */
  const [hasListFailed, setHasListFailed] = useState<boolean>();

  async function getNotifications() {
    setHasListFailed(undefined);
    setHasListFailed(!(await dispatch(getNotications())));
  }

  const loadAnew = useEffectEvent(getNotifications);
  // Before the first drawing, which would show the list of the last visit.
  // biome-ignore lint/correctness/useExhaustiveDependencies: another count means other notifications
  useLayoutEffect(() => {
    loadAnew();
  }, [count]);

  useEffect(
    () =>
      navigation.addListener("beforeRemove", ({ data }) => {
        if (STEPS_BACK.includes(data.action.type)) dispatch(readNotications());
      }),
    [dispatch, navigation],
  );

  return {
    isLoading: notifications.isLoadingNotifications || hasListFailed === undefined,
    hasFailed: hasListFailed && notificationList.length === 0,
    notificationListFormat: notificationList.map((record) => ({
      ...record,
      notRead: Date.parse(record.ntf_date) >= Date.parse(lastRead),
    })),
    getNotifications,
  };
}
