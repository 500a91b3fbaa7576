import { TicketsApi } from "@/services/account/TicketsApi";
import type { TicketRequest } from "@/services/account/types";
import {
  setErrorTickets,
  setLoadingTickets,
  setTicketDetail,
  setTicketDetailError,
  setTickets,
} from "@/store/account/tickets";
import { newestOnly } from "@/store/lateAnswers";

/** Each visit of the tickets starts with this load, after which no earlier answer counts. */
const VISIT = "tickets";

/** A failure keeps the tickets that were there. */
export const getTickets = () =>
  newestOnly(VISIT, async (send) => {
    send(setLoadingTickets(true));
    const result = await new TicketsApi().getTickets();
    if (result.kind === "ok") send(setTickets(result.tickets));
    send(setErrorTickets(result.kind !== "ok"));
    send(setLoadingTickets(false));
  });

export const getTicketDetail = (body: TicketRequest) =>
  newestOnly(VISIT, async (send) => {
    send(setLoadingTickets(true));
    const result = await new TicketsApi().getTicketDetail(body);
    send(setLoadingTickets(false));
    send(result.kind === "ok" ? setTicketDetail(result.ticketDetail) : setTicketDetailError(true));
  });
