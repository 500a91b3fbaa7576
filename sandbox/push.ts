import type { ServerResponse } from "node:http";
import { kept } from "./state";

/**
 * How a message meets the app: it is open, it waits, the user opens the notification, or the
 * notification is what starts it ("launch": the next start of the app takes the message).
 */
export const ARRIVALS = ["foreground", "background", "opened", "launch"] as const;
export type Arrival = (typeof ARRIVALS)[number];

interface Message {
  data: Record<string, string>;
}

const phones = new Set<ServerResponse>();
const launches = kept((): Message[] => []);
const waiting = kept((): string[] => []);

export function connectPhone(answer: ServerResponse) {
  phones.add(answer);
  for (const event of waiting().splice(0)) answer.write(event);
  answer.on("close", () => phones.delete(answer));
}

/** Sends a push message to every browser in which the app runs, or to the first that will listen. */
export function sendPush(data: Record<string, string>, how: Arrival) {
  const message: Message = { data };
  if (how === "launch") {
    launches().push(message);
    return;
  }
  const event = `data: ${JSON.stringify({ message, how })}\n\n`;
  if (phones.size === 0) waiting().push(event);
  for (const phone of phones) phone.write(event);
}

export function takeLaunchMessage(): Message | null {
  return launches().shift() ?? null;
}
