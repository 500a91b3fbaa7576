import type { Rationale } from "@/platform/permission";

/** `size` is in bytes. */
export type Sound = { base64: string; size: number; mediaType: string };

export type Recording = {
  stop(): Promise<Sound>;
};

export type Recorder = {
  /** Asks for the microphone, and fails if the user refuses. */
  start(rationale: Rationale): Promise<Recording>;
};
