import { reportFailure } from "@/core/utils/reportFailure";
import type { SentencePlace } from "./matchSign";
import { readSentence, type TagsByPlace } from "./readSentence";

type Tagger = typeof import("compromise/two").default;

/** The tagger takes "don't" for two words, of which the second is not written. */
function tagWords(nlp: Tagger, sentence: string): TagsByPlace {
  const parts: { terms: { text: string; tags: string[]; offset: { start: number } }[] }[] = nlp(
    sentence,
  ).json({
    offset: true,
    terms: { text: true, tags: true, offset: true },
  });
  const tagsByPlace = new Map<number, string[][]>();
  let written: string[][] = [];
  for (const { text, tags, offset } of parts.flatMap(({ terms }) => terms)) {
    if (text) {
      written = [];
      tagsByPlace.set(offset.start, written);
    }
    written.push(tags);
  }
  return tagsByPlace;
}

/**
 * Where the text stands in an English sentence: at the given letter, or at the first place that reads so. Without the
 * tagger less is known of the words.
 */
export function findPlace(
  text: string,
  sentence: string,
  { start, nlp }: { start?: number; nlp?: Tagger } = {},
): SentencePlace | undefined {
  const words = readSentence(sentence, nlp && tagWords(nlp, sentence));
  const wanted = readSentence(text).map((word) => word.text);
  if (wanted.length === 0) return undefined;
  const isHere = (first: number) => wanted.every((word, index) => words[first + index]?.text === word);
  const exact = words.findIndex((word, index) => word.start === start && isHere(index));
  const first = exact < 0 ? words.findIndex((_, index) => isHere(index)) : exact;
  return first < 0 ? undefined : { words, first, last: first + wanted.length - 1 };
}

/** The tagger is large, so it is no part of the start: `preloadLookup` fetches it afterwards. */
export async function locateWord(
  text: string,
  sentence: string,
  start?: number,
): Promise<SentencePlace | undefined> {
  const tagger = await import("compromise/two").catch((failure) => {
    reportFailure(failure, "Tagger");
    return undefined;
  });
  return findPlace(text, sentence, { start, nlp: tagger?.default });
}
