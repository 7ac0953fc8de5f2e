import { speech } from "@/platform/speech";
import type { SpeakEngine, SpokenChunk } from "./SpeakEngine";

/** Where the chunk's words begin in its sentence. */
function locateWords({ sentence, wordArr }: SpokenChunk): number[] {
  let end = 0;
  return wordArr.map((word) => {
    const start = Math.max(sentence.indexOf(word, end), end);
    end = start + word.length;
    return start;
  });
}

/** The device's own voice. */
export class NativeTtsEngine implements SpeakEngine {
  /** Without a voice the device chooses one. */
  constructor(private readonly voice?: string) {}

  speak: SpeakEngine["speak"] = (chunk, { lang, rate }, signal, onWord) => {
    const starts = locateWords(chunk);
    return speech.speak(chunk.sentence, lang, {
      voice: this.voice,
      rate,
      signal,
      onWord: (index) => {
        const number = chunk.indexArr[starts.findLastIndex((start) => start <= index)];
        if (number !== undefined) onWord(number);
      },
    });
  };
}
