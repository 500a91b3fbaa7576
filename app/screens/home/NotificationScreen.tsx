import { useEffect, useEffectEvent, useLayoutEffect, useState } from "react";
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

  /** Undefined until the list has answered. */
  const [hasListFailed, setHasListFailed] = useState<boolean>();

  async function load() {
    setHasListFailed(undefined);
    setHasListFailed(!(await dispatch(getNotications())));
  }

  const loadAnew = useEffectEvent(load);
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

  return (
    <NVLHeaderWrapper
      titleTx="notificationScreen.notifications"
      leftIcon="back"
      onLeftPress={() => navigation.goBack()}
    >
      <Notifications hasListFailed={hasListFailed} onRetry={load} />
    </NVLHeaderWrapper>
  );
}

function Notifications(props: { hasListFailed?: boolean; onRetry: () => void }) {
  const { notificationList, isLoadingNotifications, errorNotification } = useAppSelector(
    (state) => state.notifications,
  );
  const lastRead = useAppSelector((state) => state.user.user?.readNotification ?? "");

  if (isLoadingNotifications || props.hasListFailed === undefined) return <Spinner />;
  // The flag also tells of a failed count, which says nothing about an empty list.
  const isEmpty = notificationList.length === 0;
  if (isEmpty ? props.hasListFailed : errorNotification) {
    return <Nothing preset="error" onRetry={props.onRetry} />;
  }
  if (isEmpty) return <Nothing preset="notification" />;
  return notificationList.map((record) => (
    <NotificationRow
      key={record.ntf_id}
      record={record}
      notRead={Date.parse(record.ntf_date) >= Date.parse(lastRead)}
    />
  ));
}
