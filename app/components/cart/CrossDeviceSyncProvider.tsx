import { useEffect } from "react";
import { Config } from "@/config/Config";
import { useSocket } from "@/services/cartSync/useSocket";
import { setCrossDeviceTrigger } from "@/services/delivery/crossDeviceTrigger";
import { useAppSelector } from "@/store/hooks";

/** Connects the app to the customer's other devices, to send and receive carts. */
export function CrossDeviceSyncProvider() {
  const login = useAppSelector((state) => state.ecommerceLogin.data);
  const customer = useAppSelector((state) => state.customer.customerProfile);
  const { triggerEvent } = useSocket({
    userId: login?.customerProfile?.userId || customer?.userId,
    sessionToken: login?.sessionToken,
    socketEndpoint: Config.SOCKET_ENDPOINT,
  });

  useEffect(() => {
    if (!triggerEvent) return;
    setCrossDeviceTrigger(triggerEvent);
    return () => setCrossDeviceTrigger(null);
  }, [triggerEvent]);

  return null;
}
