import { useEffect, useState } from "react";
import { type CartSocket, openCartSocket } from "@/services/cartSync/openCartSocket";

type Options = { userId?: string; sessionToken?: string; socketEndpoint: string };

/** Holds one client for each customer and address; without either, the library is not even loaded. */
export function useSocket({ userId, sessionToken, socketEndpoint }: Options) {
  const [client, setClient] = useState<CartSocket>();

  useEffect(() => {
    if (!userId || !socketEndpoint) return;
    const opened = openCartSocket(socketEndpoint, userId);
    setClient(opened);
    return () => {
      opened.close();
      setClient(undefined);
    };
  }, [userId, socketEndpoint]);

  useEffect(() => {
    if (sessionToken) client?.connect();
  }, [client, sessionToken]);

  return { triggerEvent: client?.triggerEvent };
}
