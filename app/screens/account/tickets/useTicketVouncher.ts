import { useEffect } from "react";
import { setTicketDetail } from "@/store/account/tickets";
import { useAppDispatch, useAppSelector } from "@/store/hooks";

/** The open ticket's PDF, which is forgotten when its screen goes away. */
export function useTicketVouncher() {
  const dispatch = useAppDispatch();
  const pdfUri = useAppSelector((state) => state.tickets.ticketDetail);
  useEffect(() => () => void dispatch(setTicketDetail("")), [dispatch]);
  return { pdfUri };
}
