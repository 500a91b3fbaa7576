import { createSlice } from "@reduxjs/toolkit";
import type { Ticket } from "@/services/account/types";
import { setterFor } from "@/store/setterFor";

/** The day in the names of saved tickets. It stands here because slices load with the app. */
export const APP_START = Date.now();

const none: Ticket[] = [];

const initialState = {
  ticketsList: none,
  yearFilter: "",
  monthFilter: "",
  /** The list or a ticket's PDF is being fetched. */
  loadingTickets: false,
  /** The open ticket's PDF as a data address; empty when none is open. */
  ticketDetail: "",
  /** Counts the openings of the tickets screen: an answer belongs to the one that asked for it. */
  visit: 0,
};

const set = setterFor<typeof initialState>();

export const ticketsSlice = createSlice({
  name: "tickets",
  initialState,
  reducers: {
    startTicketsVisit(state) {
      state.visit += 1;
      state.ticketDetail = "";
    },
    setTickets: set("ticketsList"),
    setYearFilter: set("yearFilter"),
    setMonthFilter: set("monthFilter"),
    setLoadingTickets: set("loadingTickets"),
    setTicketDetail: set("ticketDetail"),
  },
});

export const {
  startTicketsVisit,
  setTickets,
  setYearFilter,
  setMonthFilter,
  setLoadingTickets,
  setTicketDetail,
} = ticketsSlice.actions;
