import type { MarkedPhrase } from "@/video/detail/VideoDetailParams";
import type { CourseContext } from "../../records/CourseContext";

/** The words to mark in a video. The longest come first: a phrase is found before the word that it begins with. */
export function parseContextsToPlayVideo(contexts: readonly CourseContext[]): MarkedPhrase[] {
  const phrases = new Map<string, MarkedPhrase>();
  for (const { hidden, wordP, def, trans } of contexts)
    if (!hidden && wordP && !phrases.has(wordP)) phrases.set(wordP, { wordP, def, trans });
  return [...phrases.values()].sort((one, other) => other.wordP.length - one.wordP.length);
}
