import type { Rationale } from "@/platform/permission";

/** A finished recording; `size` is in bytes. */
export type Sound = { base64: string; size: number; mediaType: string };

export type Recording = {
  /** Frees the microphone and deletes the recorded file, even after a failure. */
  stop(): Promise<Sound>;
};

export type Recorder = {
  /** Asks for the microphone, and fails if the user refuses. */
  start(rationale: Rationale): Promise<Recording>;
};
