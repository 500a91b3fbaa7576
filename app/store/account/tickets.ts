import { createSlice, type PayloadAction } from "@reduxjs/toolkit";

type TicketsState = { ticketsList: unknown[] };

const initialState: TicketsState = { ticketsList: [] };

export const ticketsSlice = createSlice({
  name: "tickets",
  initialState,
  reducers: {
    setTickets(state, { payload }: PayloadAction<unknown[]>) {
      state.ticketsList = payload;
    },
  },
});

export const { setTickets } = ticketsSlice.actions;
