/*
 * Answers a speech request from a script instead of listening. The handler looks only at the
 * header of the recording, refuses what is no PCM WAV with one channel, then builds the transcript
 * and scores from the expected text alone.
 */
import { anyText, record, text } from "@/core/validator/rules";
import { formFile } from "../http/FormFile";
import { route } from "../http/Route";
import { ServerError } from "../http/ServerError";
import type { Service } from "../Service";

/** What is heard when nothing is expected. */
const FREE_SPEECH = "Hello, how are you?";
const MISPRONOUNCED = 60;

/**
 * A chunk starts with four bytes of id and four of size, so the format tag lies 8 bytes after "fmt
 * " begins; 1 means PCM, and the channel count follows. The length check keeps the reads from
 * throwing on a file cut short.
 */
function isMonoPcm(wav: Buffer): boolean {
  if (wav.toString("latin1", 8, 12) !== "WAVE" || !wav.includes("fmt ")) return false;
  const format = wav.indexOf("fmt ") + 8;
  return format + 4 <= wav.length && wav.readUInt16LE(format) === 1 && wav.readUInt16LE(format + 2) === 1;
}

/** Stands in for a recogniser in the cloud, by a script: all that was expected was said, its last word badly. */
export const speechService: Service = {
  routes: {
    "POST /outside/speech": route({
      access: "account",
      bodyKind: "form",
      body: record({ recording: formFile, language: text, expectedText: anyText.optional() }),
      handle: ({ body: { recording, expectedText } }) => {
        if (!isMonoPcm(recording.bytes))
          throw new ServerError("GENERAL__INVALID_DATA", "The recording is no PCM WAV with one channel");
        if (!expectedText) return { transcript: FREE_SPEECH, alternatives: [] };
        // "good morning" scores 100 and 60; a single word is also the last one, so it gets 60.
        const Words = expectedText.split(/\s+/).map((Word, index, { length }) => ({
          Word,
          PronunciationAssessment:
            index < length - 1
              ? { AccuracyScore: 100, ErrorType: "None" }
              : { AccuracyScore: MISPRONOUNCED, ErrorType: "Mispronunciation" },
        }));
        return { transcript: expectedText, alternatives: [], Words };
      },
    }),
  },
};
