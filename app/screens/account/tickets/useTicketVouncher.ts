import { useEffect } from "react";
import { setTicketDetail } from "@/store/account/tickets";
import { useAppDispatch, useAppSelector } from "@/store/hooks";

export function useTicketVouncher() {
  const dispatch = useAppDispatch();
  const pdfUri = useAppSelector((state) => state.tickets.ticketDetail);
  // Without this, opening the same ticket again would not change the store, and so open nothing.
  useEffect(() => () => void dispatch(setTicketDetail("")), [dispatch]);
  return { pdfUri };
}
