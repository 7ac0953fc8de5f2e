/*
 * Turns a finished text into a stream of server-sent events, one per word with a short wait after
 * each, closed by “[DONE]”.
 */
import { Readable } from "node:stream";
import { setTimeout as wait } from "node:timers/promises";

const pause = 15;

/** An answer that appears word by word, as events. */
export function streamWords(text: string, maxWords: number, toChoice: (piece: string) => object): Readable {
  // Splitting behind the space keeps it with its word, so the pieces joined give the text again.
  const pieces = text.split(/(?<= )/).slice(0, maxWords);
  return Readable.from(
    (async function* () {
      for (const piece of pieces) {
        yield `data: ${JSON.stringify({ choices: [toChoice(piece)] })}\n\n`;
        await wait(pause);
      }
      yield "data: [DONE]\n\n";
    })(),
  );
}
