import { createSlice, type PayloadAction } from "@reduxjs/toolkit";
import { sessionEnded } from "@/store/sessionEnded";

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
  extraReducers: (builder) => {
    builder.addCase(sessionEnded, () => initialState);
  },
});

export const { setTickets } = ticketsSlice.actions;
