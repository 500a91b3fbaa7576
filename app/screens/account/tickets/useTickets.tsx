import { useNavigation } from "@react-navigation/native";
import { useLayoutEffect, useState } from "react";
import { useModal } from "@/components/kit/useModal";
import { Modal } from "@/components/nvl/modal/Modal";
import { navigate } from "@/navigation/ref";
import { detailRequestOf, getFilteredTickets } from "@/screens/account/tickets/ticketRows";
import type { Ticket } from "@/services/account/types";
import { setTicketDetail, startTicketsVisit } from "@/store/account/tickets";
import { getTicketDetail, getTickets } from "@/store/account/tickets.thunks";
import { useAppDispatch, useAppSelector } from "@/store/hooks";

export function useTickets() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { showModal, hideModal } = useModal();
  const ticketsList = useAppSelector(({ tickets }) => tickets.ticketsList);
  const loadingTickets = useAppSelector(({ tickets }) => tickets.loadingTickets);
  const [month, setMonth] = useState("");

  // Before the first frame, which would say that there are no tickets.
  useLayoutEffect(() => {
    dispatch(startTicketsVisit());
    dispatch(getTickets());
  }, [dispatch]);

  async function getTicketDetailData(ticket: Ticket) {
    const result = await dispatch(getTicketDetail(detailRequestOf(ticket)));
    if (!result || !navigation.isFocused()) return;
    if (result.kind !== "ok") {
      return showModal(<Modal preset="ticket" mainOnPress={hideModal} onClose={hideModal} />);
    }
    dispatch(setTicketDetail(result.ticketDetail));
    navigate("TicketDetail");
  }

  return {
    loadingTickets,
    filteredList: getFilteredTickets(ticketsList, month),
    month,
    onPressMonthFilter: (pressed: string) => setMonth(pressed === month ? "" : pressed),
    getTicketDetailData,
  };
}
