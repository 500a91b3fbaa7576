import { useEffect } from "react";
import { setTicketDetail } from "@/store/account/tickets";
import { useAppDispatch, useAppSelector } from "@/store/hooks";

export function useTicketVouncher() {
  const dispatch = useAppDispatch();
  const pdfUri = useAppSelector((state) => state.tickets.ticketDetail);
  // Clears `ticketDetail`, because `useTickets` opens a ticket only when that value changes.
  useEffect(() => () => void dispatch(setTicketDetail("")), [dispatch]);
  return { pdfUri };
}
