import { normalizeText } from "@/core/text/normalizeText";
import { splitSenses } from "@/core/text/splitSenses";
import { DefinitionExtraFieldParser } from "@/database/extra-fields/DefinitionExtraFieldParser";
import { getShownDefinitions } from "./definitionOrder";
import { foldVietnamese, listVietnameseSpellings } from "./foldVietnamese";
import type { SavedTerm } from "./SavedTerm";

const parser = new DefinitionExtraFieldParser();
const REMARKS = /[(（]([^()（）]*)[)）]/g;
const EDGES = /^[\s.…!?'"–-]+|[\s.…!?'"–-]+$/g;
/** "漂亮的" is also noted as "漂亮", and "高兴地" as "高兴". But "他的" is more than "他", and "目的地" is a place. */
const PARTICLE =
  /(?<=.)(?<!^[目标吃喝]|[我你您他她它们谁])的$|(?<=..)(?<!目的|出生|所在|居住|殖民|发源|根据|栖息|露营)地$/;

/** What the learner has noted for a term, without examples and other fields. */
export const getMeanings = (term: Pick<SavedTerm, "vocabularyText" | "definitions">): string[] =>
  getShownDefinitions(term)
    .map(({ meaning }) => parser.parse(meaning).plainMeaning)
    .filter(Boolean);

/**
 * Whether a term with these meanings can also mean this. Games ask it before they offer an answer as wrong, or call
 * one so: capitals, blanks and the ways to spell a word make no difference, and the main sense of either may stand
 * anywhere in the other.
 */
export function isMeaningOf(meaning: string, meanings: readonly string[]): boolean {
  const senses = readSenses(meaning);
  return meanings.some((own) => {
    const ownSenses = readSenses(own);
    return includesMain(senses, ownSenses) || includesMain(ownSenses, senses);
  });
}

interface Sense {
  text: string;
  /** What stands in brackets: "đá (bóng)" is another word than "đá (cuội)". */
  remark: string;
}

/** A meaning often lists several senses, the main one first: "bắt đầu, khởi sự (việc gì)". */
const readSenses = (meaning: string): Sense[] =>
  splitSenses(meaning)
    .map((sense) => {
      const remark = [...sense.matchAll(REMARKS)].map(([, text]) => text).join(" ");
      const text = fold(sense.replace(REMARKS, " "));
      return text ? { text, remark: fold(remark) } : { text: fold(sense), remark: "" };
    })
    .filter(({ text }) => text);

const fold = (text: string): string =>
  foldVietnamese(normalizeText(text).replace(EDGES, "")).replace(PARTICLE, "");

const includesMain = (senses: readonly Sense[], [main]: readonly Sense[]): boolean =>
  main !== undefined &&
  senses.some(
    ({ text, remark }) =>
      text === main.text && (remark === main.remark || remark === "" || main.remark === ""),
  );

/** What to search for to find the terms that may share a meaning. */
export const listSearchTexts = (meaning: string): string[] =>
  readSenses(meaning).flatMap(({ text }) => listVietnameseSpellings(text));
