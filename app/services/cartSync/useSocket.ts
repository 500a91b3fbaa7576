import { useEffect, useEffectEvent, useState } from "react";
import { Constants } from "@/config/constants/Constants";
import { type CartSocket, openCartSocket } from "@/services/cartSync/openCartSocket";
import { storeReceivedCart } from "@/services/cartSync/storeReceivedCart";

type Options = {
  userId?: string;
  sessionToken?: string;
  socketEndpoint: string;
  storageKey?: string;
  onCartFromOtherDevice?: (cart: unknown) => void;
};

export function useSocket({
  userId,
  sessionToken,
  socketEndpoint,
  storageKey = Constants.ASYNC_STORAGE.LAST_CROSS_DEVICE_CART,
  onCartFromOtherDevice,
}: Options) {
  const [client, setClient] = useState<CartSocket>();
  const [isConnected, setIsConnected] = useState(false);
  const [eventCartPayload, setEventCartPayload] = useState<unknown>();
  /** Despite its name: whether a cart has come from another device. */
  const [isLocalUpdate, setIsLocalUpdate] = useState(false);

  const receive = useEffectEvent((cart: unknown, receiver: string) => {
    storeReceivedCart(cart, receiver, storageKey);
    setIsLocalUpdate(true);
    setEventCartPayload(cart);
    onCartFromOtherDevice?.(cart);
  });

  useEffect(() => {
    if (!userId || !socketEndpoint) return;
    const opened = openCartSocket(socketEndpoint, userId, {
      onConnection: setIsConnected,
      onCart: (cart) => receive(cart, userId),
    });
    setClient(opened);
    return () => {
      opened.close();
      setClient(undefined);
      setIsConnected(false);
      setEventCartPayload(undefined);
      setIsLocalUpdate(false);
    };
  }, [userId, socketEndpoint]);

  useEffect(() => {
    if (sessionToken) client?.connect();
  }, [client, sessionToken]);

  return {
    triggerEvent: client?.triggerEvent,
    isConnected,
    eventCartPayload,
    isLocalUpdate,
    setIsLocalUpdate,
  };
}
