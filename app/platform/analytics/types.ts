export type EventParams = Record<string, unknown>;

export type LoggedEvent = { name: string; params: EventParams };

export type Analytics = {
  logEvent(name: string, params: EventParams): Promise<void>;
};
