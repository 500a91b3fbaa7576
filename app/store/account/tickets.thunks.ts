import { TicketsApi } from "@/services/account/TicketsApi";
import type { TicketRequest } from "@/services/account/types";
import { setLoadingTickets, setTickets } from "@/store/account/tickets";
import type { AppThunk } from "@/store/store";
import { sessionNumber } from "@/utils/sessionNumber";

/** A failure leaves no tickets. */
export function getTickets(): AppThunk<Promise<void>> {
  return async (dispatch) => {
    const result = await dispatch(duringThisVisit(new TicketsApi().getTickets()));
    if (result) dispatch(setTickets(result.kind === "ok" ? result.tickets : []));
  };
}

export function getTicketDetail(body: TicketRequest) {
  return duringThisVisit(new TicketsApi().getTicketDetail(body));
}

/** Shows the wait for a call. Null when it is answered during a later visit, or after a logout. */
function duringThisVisit<Result>(call: Promise<Result>): AppThunk<Promise<Result | null>> {
  return async (dispatch, getState) => {
    const session = sessionNumber();
    const { visit } = getState().tickets;
    dispatch(setLoadingTickets(true));
    const result = await call;
    if (session !== sessionNumber() || visit !== getState().tickets.visit) return null;
    dispatch(setLoadingTickets(false));
    return result;
  };
}
