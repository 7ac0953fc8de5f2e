import type { Context } from "../courses/Question";
import { findWord } from "../dictionary/findWord";
import { getFrequencyLevel } from "../dictionary/frequency";
import { getPronunciations } from "../dictionary/pronunciation";
import { getPictureOf } from "../pictures/pictures";
import { getTranslations } from "../translation/getTranslations";
import { dialogues } from "../video/dialogues";
import { getDialogLines } from "../video/videos";

/** The words of a video that are worth learning, each with the line that it is first said in. */
export function getVideoContexts(videoId: string, origin: string): Context[] {
  const firstId = (Object.keys(dialogues).indexOf(videoId) + 1) * 1000;
  const contexts = new Map<string, Context>();
  for (const { transcript } of getDialogLines(videoId, "en")) {
    for (const spoken of transcript.toLowerCase().match(/[a-z]+(?:'[a-z]+)?/g) ?? []) {
      const word = findWord(spoken);
      // Everybody knows the words of the first level.
      if (!word || contexts.has(word.text) || getFrequencyLevel(word.text) === 1) continue;
      const [translation] = getTranslations(word.text, "vi")[0]?.translations?.[0] ?? [];
      contexts.set(word.text, {
        id: firstId + contexts.size,
        wordP: word.text,
        def: word.meanings[0]?.definition ?? "",
        trans: translation ? [{ lang: { value: "vi" }, def: translation }] : [],
        hidden: false,
        context: transcript,
        pronun: getPronunciations(word.text)[0] ?? "",
        image: word.meanings[0]?.kind === "noun" ? getPictureOf(word.text, origin) : "",
      });
    }
  }
  return [...contexts.values()];
}
