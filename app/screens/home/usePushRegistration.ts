import { useEffect, useEffectEvent } from "react";
import { usePushNotifications } from "@/components/home/usePushNotifications";
import { actInitPushNotifications } from "@/services/auth/actInitPushNotifications";
import { useAppSelector } from "@/store/hooks";
import { watchSession } from "@/utils/watchSession";

export function usePushRegistration() {
  const user = useAppSelector((state) => state.user.user);
  const { getDeviceInfo } = usePushNotifications();

  const register = useEffectEvent(async () => {
    if (!user) return;
    const hasLeft = watchSession();
    const { fcmToken, deviceId, OS: deviceOS } = await getDeviceInfo();
    if (hasLeft()) return;
    await actInitPushNotifications({
      fcmToken,
      deviceId,
      deviceOS,
      topicProvince: user.topicProvince,
    });
  });

  useEffect(() => {
    register().catch((error) => console.error("error", error));
  }, []);
}
