/*
 * Takes a sentence with one starred word through the dictionary's own steps: locate the word, look
 * for a phrase around it, fetch the Vietnamese entries, rank them and return the winner as "term:
 * note".
 */
import { readFileSync } from "node:fs";
import nlp from "compromise/two";
import { findPhrases } from "../../../../local-server/dictionary/findPhrases";
import { findWords } from "../../../../local-server/dictionary/findWord";
import { getTranslations } from "../../../../local-server/translation/getTranslations";
import { findPhrase } from "../findPhrase";
import { findPlace } from "../locateWord";
import { rankMeanings } from "../rankMeanings";
import { WordMap } from "../WordMap";

const map = new WordMap(readFileSync("src/assets/data/wordMap.csv", "utf8"));

/** What the card would open with for the word between the stars. */
export function chooseMeaning(marked: string, translation = "") {
  const [before = "", word = ""] = marked.split("*");
  const place = findPlace(word, marked.replaceAll("*", ""), { start: before.length, nlp })!;
  const found = findPhrase(place, findPhrases(findWords(word)));
  const meanings = getTranslations(found?.phrase ?? word, "vi").map(
    ({ definition: note, translations = [], ...group }) => ({
      ...group,
      note,
      definition: translations.map(([text]) => text).join(", "),
      isNative: true,
    }),
  );
  const [meaning] = rankMeanings({ ...place, ...found }, meanings, { translation, map });
  // A phrase names itself. Otherwise the head word of the winner is used, so "shoes" comes out as
  // "shoe".
  return `${found?.phrase ?? meaning?.headWord}: ${meaning?.note}`;
}
