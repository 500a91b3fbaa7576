import { createSlice } from "@reduxjs/toolkit";
import type { Ticket } from "@/services/account/types";
import { setterFor } from "@/store/setterFor";

/** When the app was started. The names of saved tickets contain that day. */
export const APP_START = Date.now();

type TicketsState = {
  ticketsList: Ticket[];
  yearFilter: string;
  monthFilter: string;
  /** The list or a ticket's PDF is being fetched. */
  loadingTickets: boolean;
  errorTickets: boolean;
  /** The open ticket's PDF as a data URL. */
  ticketDetail: string;
  /** The dialog that says why a ticket could not be loaded. */
  ticketDetailError: "ticket" | "genericError" | false;
};

const initialState: TicketsState = {
  ticketsList: [],
  yearFilter: "",
  monthFilter: "",
  loadingTickets: false,
  errorTickets: false,
  ticketDetail: "",
  ticketDetailError: false,
};

const set = setterFor<TicketsState>();

export const ticketSlice = createSlice({
  name: "tickets",
  initialState,
  reducers: {
    setTickets: set("ticketsList"),
    setYearFilter: set("yearFilter"),
    setMonthFilter: set("monthFilter"),
    setLoadingTickets: set("loadingTickets"),
    setErrorTickets: set("errorTickets"),
    setTicketDetail: set("ticketDetail"),
    setTicketDetailError: set("ticketDetailError"),
  },
});

export const {
  setTickets,
  setYearFilter,
  setMonthFilter,
  setLoadingTickets,
  setErrorTickets,
  setTicketDetail,
  setTicketDetailError,
} = ticketSlice.actions;
