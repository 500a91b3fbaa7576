import { productionConfig } from "@/config/Config";
import { timeouts } from "@/config/timeouts";
import type { Sound } from "@/platform/recorder/types";
import { HttpClient } from "@/services/http/HttpClient";
import { recordOf, textOf } from "@/services/http/read";

const query =
  "query transcribe($audio: String!) { transcribe(audio: $audio) { success transcript error } }";

type Result = { kind: "ok"; transcription: string } | { kind: "bad-data" };

/** Uses `HttpClient`, because this service must get none of the middleware's tokens. */
export class SpeechToTextApi {
  private client = new HttpClient({
    url: productionConfig.SPEECH_TO_TEXT_URL,
    timeout: timeouts.speech,
    headers: { "Content-Type": "application/json", Accept: "application/json" },
  });

  async transcribeAudio({ base64, size, mediaType }: Sound): Promise<Result> {
    const leastBytes = mediaType === "audio/amr" ? 3000 : 10_000;
    if (size < leastBytes) return { kind: "bad-data" };
    const transcription =
      (await this.attempt(base64)) || (await this.attempt(`data:${mediaType};base64,${base64}`));
    return transcription ? { kind: "ok", transcription } : { kind: "bad-data" };
  }

  private async attempt(audio: string): Promise<string> {
    const response = await this.client.post("", { query, variables: { audio } });
    const { data, errors } = recordOf(response.data);
    if (!response.ok || (Array.isArray(errors) && errors.length > 0)) return "";
    const { success, transcript } = recordOf(recordOf(data).transcribe);
    return success === true ? textOf(transcript) : "";
  }
}
