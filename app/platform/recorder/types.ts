import type { Rationale } from "@/platform/permission";

/** A finished recording; `size` is in bytes. */
export type Sound = { base64: string; size: number; mediaType: string };

export type Recording = {
  /** Frees the microphone and leaves no file behind, also when it fails. */
  stop(): Promise<Sound>;
};

export type Recorder = {
  /** Asks for the microphone first. Fails when it is refused or can't be had. */
  start(rationale: Rationale): Promise<Recording>;
};
