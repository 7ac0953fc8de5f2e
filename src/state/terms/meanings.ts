import { normalizeText } from "@/core/text/normalizeText";
import { DefinitionExtraFieldParser } from "@/database/extra-fields/DefinitionExtraFieldParser";
import { getShownDefinitions } from "./definitionOrder";
import type { SavedTerm } from "./SavedTerm";

const parser = new DefinitionExtraFieldParser();
/** Outside of brackets. */
const SEPARATORS = /[,;/\n，、；،؛](?![^(（]*[)）])/;
const REMARKS = /[(（]([^()（）]*)[)）]/g;
const EDGES = /^[\s.…!?'"–-]+|[\s.…!?'"–-]+$/g;

/** What the learner has noted for a term, without examples and other fields. */
export const getMeanings = (term: Pick<SavedTerm, "vocabularyText" | "definitions">): string[] =>
  getShownDefinitions(term)
    .map(({ meaning }) => parser.parse(meaning).plainMeaning)
    .filter(Boolean);

/**
 * Whether a term with these meanings can also mean this. Games ask it before they offer an answer as wrong, or call
 * one so: capitals and blanks make no difference, and the main sense of either may stand anywhere in the other.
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
export const readSenses = (meaning: string): Sense[] =>
  meaning
    .split(SEPARATORS)
    .map((sense) => {
      const remark = [...sense.matchAll(REMARKS)].map(([, text]) => text).join(" ");
      const text = fold(sense.replace(REMARKS, " "));
      return text ? { text, remark: fold(remark) } : { text: fold(sense), remark: "" };
    })
    .filter(({ text }) => text);

const fold = (text: string): string => normalizeText(text).replace(EDGES, "");

const includesMain = (senses: readonly Sense[], [main]: readonly Sense[]): boolean =>
  main !== undefined &&
  senses.some(
    ({ text, remark }) =>
      text === main.text && (remark === main.remark || remark === "" || main.remark === ""),
  );
