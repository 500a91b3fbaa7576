import type { ServerResponse } from "node:http";
import { kept } from "./state";

/**
 * With "opened" and "launch" the user has pressed the notification, which brings the app back or
 * starts it.
 */
export const ARRIVALS = ["foreground", "background", "opened", "launch"] as const;
export type Arrival = (typeof ARRIVALS)[number];

interface Message {
  data: Record<string, string>;
}

const phones = new Set<ServerResponse>();
const launches = kept((): Message[] => []);
const waiting = kept((): (() => void)[] => []);

export function connectPhone(answer: ServerResponse) {
  phones.add(answer);
  for (const send of waiting().splice(0)) send();
  answer.on("close", () => phones.delete(answer));
}

/** Waits if no browser runs the app. A "launch" is kept for the app's next start. */
export async function sendPush(data: Record<string, string>, how: Arrival) {
  const message: Message = { data };
  if (how === "launch") {
    launches().push(message);
    return;
  }
  if (phones.size === 0) await new Promise<void>((resolve) => waiting().push(resolve));
  for (const phone of phones) phone.write(`data: ${JSON.stringify({ message, how })}\n\n`);
}

export function takeLaunchMessage(): Message | null {
  return launches().shift() ?? null;
}
