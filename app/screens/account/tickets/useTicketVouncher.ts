import { useEffect } from "react";
import { setTicketDetail } from "@/store/account/tickets";
import { useAppDispatch, useAppSelector } from "@/store/hooks";

/** The address of the open ticket's PDF, which is cleared when the ticket's screen closes. */
export function useTicketVouncher() {
  const dispatch = useAppDispatch();
  const pdfUri = useAppSelector((state) => state.tickets.ticketDetail);
  useEffect(() => () => void dispatch(setTicketDetail("")), [dispatch]);
  return { pdfUri };
}
