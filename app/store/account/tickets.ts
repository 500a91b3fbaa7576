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
  /** The last load of the list failed. */
  errorTickets: false,
  /** The open ticket's PDF as a data address; empty when none is open. */
  ticketDetail: "",
  /** A ticket could not be opened, and the user has still to be told. */
  ticketDetailError: false,
};

const set = setterFor<typeof initialState>();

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
