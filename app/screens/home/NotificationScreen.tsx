import { useEffect, useLayoutEffect } from "react";
import { Nothing } from "@/components/kit/Nothing";
import { Spinner } from "@/components/kit/Spinner";
import { NVLHeaderWrapper } from "@/components/nvl/header/NVLHeaderWrapper";
import type { AppNavigation } from "@/navigation/params";
import { NotificationRow } from "@/screens/home/NotificationRow";
import { getNotications, readNotications } from "@/store/home/notificationList.thunks";
import { useAppDispatch, useAppSelector } from "@/store/hooks";

/** The header's arrow, the phone's button and the swipe; following a notification is none. */
const STEPS_BACK = ["GO_BACK", "POP"];

export function NotificationScreen({ navigation }: { navigation: AppNavigation }) {
  const dispatch = useAppDispatch();
  const count = useAppSelector((state) => state.notifications.countUnreadNotification);

  // Before the first drawing, which would show the list of the last visit.
  // biome-ignore lint/correctness/useExhaustiveDependencies: another count means other notifications
  useLayoutEffect(() => {
    dispatch(getNotications());
  }, [dispatch, count]);

  useEffect(
    () =>
      navigation.addListener("beforeRemove", ({ data }) => {
        if (STEPS_BACK.includes(data.action.type)) dispatch(readNotications());
      }),
    [dispatch, navigation],
  );

  return (
    <NVLHeaderWrapper
      titleTx="notificationScreen.notifications"
      leftIcon="back"
      onLeftPress={() => navigation.goBack()}
    >
      <Notifications />
    </NVLHeaderWrapper>
  );
}

function Notifications() {
  const dispatch = useAppDispatch();
  const { notificationList, fetchedNotifications, isLoadingNotifications, errorNotification } =
    useAppSelector((state) => state.notifications);
  const lastRead = useAppSelector((state) => state.user.user?.readNotification ?? "");

  if (isLoadingNotifications || !(fetchedNotifications || errorNotification)) return <Spinner />;
  if (errorNotification) {
    return <Nothing preset="error" onRetry={() => dispatch(getNotications())} />;
  }
  if (notificationList.length === 0) return <Nothing preset="notification" />;
  return notificationList.map((record) => (
    <NotificationRow
      key={record.ntf_id}
      record={record}
      notRead={Date.parse(record.ntf_date) >= Date.parse(lastRead)}
    />
  ));
}
