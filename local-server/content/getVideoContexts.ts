/*
 * Collects the vocabulary of a video: it goes through the English lines in order, lets `explain`
 * find the dictionary word and meaning that fit each spoken word, and keeps the first line for
 * each. The Vietnamese line at the same place helps to choose between meanings, so both lists of
 * lines must run in parallel.
 */
import nlp from "compromise";
import { findPlace } from "@/dictionary/sentence/locateWord";
import { rankMeanings } from "@/dictionary/sentence/rankMeanings";
import type { Context } from "../courses/Question";
import { findWords } from "../dictionary/findWord";
import { getFrequencyLevel } from "../dictionary/frequency";
import { getPronunciations } from "../dictionary/pronunciation";
import { findPictureOf } from "../pictures/pictures";
import { getTranslations } from "../translation/getTranslations";
import { dialogues } from "../video/dialogues";
import { getDialogLines } from "../video/videos";

/** The words of a video that are worth learning, each with the line that it is first said in. */
export function getVideoContexts(videoId: string, origin: string): Context[] {
  // The first video gets ids from 1000, the second from 2000, an unknown one from 0; they stay
  // apart as long as no video yields more than 1000 words.
  const firstId = (Object.keys(dialogues).indexOf(videoId) + 1) * 1000;
  const contexts = new Map<string, Context>();
  const translatedLines = getDialogLines(videoId, "vi");
  for (const [place, { transcript }] of getDialogLines(videoId, "en").entries()) {
    for (const spoken of transcript.toLowerCase().match(/[a-z]+(?:'[a-z]+)?/g) ?? []) {
      const { word, meaning, translation } = explain(spoken, transcript, translatedLines[place]?.transcript);
      // Everybody knows the words of the first level.
      if (!word || contexts.has(word.text) || getFrequencyLevel(word.text) === 1) continue;
      // The key is the dictionary's word, not the spoken form, so several forms of one word give a
      // single entry.
      contexts.set(word.text, {
        id: firstId + contexts.size,
        wordP: word.text,
        def: meaning?.definition ?? "",
        trans: translation ? [{ lang: { value: "vi" }, def: translation }] : [],
        hidden: false,
        context: transcript,
        pronun: getPronunciations(word.text)[0] ?? "",
        image: findPictureOf(word.text, origin),
      });
    }
  }
  return [...contexts.values()];
}

/** The word as it is meant in its line: "left" is a side, or a form of "leave". */
function explain(spoken: string, line: string, translation?: string) {
  const place = findPlace(spoken, line, { nlp });
  const meanings = getTranslations(spoken, "vi").map(
    ({ type, headWord, definition: note, signs, translations = [] }) => ({
      type,
      headWord,
      note,
      signs,
      definition: translations.map(([text]) => text).join(", "),
      isNative: true,
    }),
  );
  // Without a place in the line nothing can be ranked, and the first listed meaning is taken.
  const [fitting] = place ? rankMeanings(place, meanings, { translation }) : meanings;
  const words = findWords(spoken).filter(({ meanings }) => meanings.length > 0);
  const word = words.find(({ text }) => text === fitting?.headWord) ?? words[0];
  // The note of the fitting meaning is looked for among the definitions; without an equal one, the
  // word's first meaning is used.
  const meaning = word?.meanings.find(({ definition }) => definition === fitting?.note) ?? word?.meanings[0];
  return { word, meaning, translation: fitting?.definition };
}
