import type { ServerResponse } from "node:http";

/** How a message meets the app: it is open, it waits, or the user opens the notification. */
export type Arrival = "foreground" | "background" | "opened";

const phones = new Set<ServerResponse>();

export function connectPhone(answer: ServerResponse) {
  phones.add(answer);
  answer.on("close", () => phones.delete(answer));
}

/** Sends a push message to every browser in which the app runs. */
export function sendPush(data: Record<string, string>, how: Arrival) {
  for (const phone of phones) {
    phone.write(`data: ${JSON.stringify({ message: { data }, how })}\n\n`);
  }
}
