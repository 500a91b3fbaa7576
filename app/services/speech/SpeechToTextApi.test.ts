import { expect, test } from "vitest";
import { calls, type Mishap, next } from "../../../sandbox/control";
import { startLogic } from "../../../tests/shared/unitSandbox";

const match = "POST /graphql/v1";
const heard = { kind: "ok", transcription: "leche" };

async function transcribe(size = 3000, mediaType = "audio/amr") {
  await startLogic();
  const { SpeechToTextApi } = await import("@/services/speech/SpeechToTextApi");
  return new SpeechToTextApi().transcribeAudio({ base64: "AAAA", size, mediaType });
}

const answer = (transcribe: object, errors?: object[]) => ({
  body: { data: { transcribe }, errors },
});

test.each<Mishap>([
  { status: 500 },
  { unreadable: true },
  answer({ success: true, transcript: "" }),
  answer({ success: false, transcript: "pan" }),
  answer({ success: true, transcript: "pan" }, [{ message: "no" }]),
])("after %j the sound is sent again as a data URI", async (mishap) => {
  next({ match, times: 1, ...mishap });
  expect(await transcribe()).toEqual(heard);
  expect(calls().map(({ body }) => body)).toMatchObject([
    { variables: { audio: "AAAA" } },
    { variables: { audio: "data:audio/amr;base64,AAAA" } },
  ]);
});

test("two failures end it", async () => {
  next({ match, times: "always", status: 500 });
  expect(await transcribe()).toEqual({ kind: "bad-data" });
  expect(calls()).toHaveLength(2);
});

test.each([
  [2999, "audio/amr"],
  [9999, "audio/mp4"],
])("%i bytes of %s are too few to send", async (size, mediaType) => {
  expect(await transcribe(size, mediaType)).toEqual({ kind: "bad-data" });
  expect(calls()).toEqual([]);
});
