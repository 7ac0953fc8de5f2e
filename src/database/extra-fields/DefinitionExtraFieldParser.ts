import { get } from "@/core/config/remoteSettings";
import { convertMultiSpace } from "@/core/text/convertMultiSpace";
import { DefinitionExtraFieldDetails, type DefinitionExtraFieldKey } from "./DefinitionExtraFieldDetails";
import { ExtraFieldParser, type ExtraFields } from "./ExtraFieldParser";

/** A field or any other pair of brackets; the marks of a sentence may stand in it. */
const BRACKETS = String.raw`\[(?:[^[\]]|\[[^[\]]*\])*\]`;
const IN_FRONT = new RegExp(`^(?:${BRACKETS} *)+`);
const GAP = new RegExp(`(${BRACKETS}) +`, "g");

/** The text of a definition with its fields spaced alike, whichever app or page wrote it. Its plain text stays. */
export function formatMeaning(meaning: string, keepAsIs = false): string {
  if (keepAsIs) return meaning;
  return (
    meaning
      .trim()
      // "[n] a dog", but not "to give [sb] a hand".
      .replace(IN_FRONT, (fields) => fields.replace(GAP, "$1"))
      .replace(/\n\s+(?=\[\w+:)/g, "\n")
      // Dictionaries give the part of speech in brackets of its own: "[pos: [adj]]".
      .replace(
        /\[pos:([^\]\n]*\[[^\]\n]*)\n?\](?=\])/g,
        (_, value: string) => `[pos:${value.replace(/[[\\]/g, "")}`,
      )
  );
}

export class DefinitionExtraFieldParser extends ExtraFieldParser<DefinitionExtraFieldKey> {
  constructor() {
    super(DefinitionExtraFieldDetails);
  }

  override split(meaning: string, keepAsIs = false) {
    return super.split(formatMeaning(meaning, keepAsIs), keepAsIs);
  }

  /** A definition stands for a phrase when its context or its example marks the studied words with brackets. */
  parse(
    meaning: string,
    keepAsIs = false,
  ): {
    plainMeaning: string;
    isPhrase: boolean;
    exam: string;
    context: string;
    extraFields: ExtraFields<DefinitionExtraFieldKey>;
  } {
    const { plainText, extraFields } = this.split(meaning, keepAsIs);
    const exam = extraFields.example[0]?.[0] ?? "";
    const context = extraFields.context[0]?.[0] ?? "";
    const marked = [context, exam].find((sentence) => sentence.includes("["));
    const phrase = marked && addSpaceAfterMarks(marked);
    return {
      plainMeaning: plainText,
      isPhrase: phrase !== undefined,
      exam: phrase ?? exam,
      context: phrase ?? context,
      extraFields,
    };
  }
}

/** Stored sentences may have lost the spaces behind their marks. Chinese has none to lose. */
const addSpaceAfterMarks = (sentence: string): string =>
  get("hiddenAddSpaceToEndPharse") === true
    ? sentence
    : convertMultiSpace(sentence.replace(/\](?=[\p{L}\p{N}[])(?!\p{Script=Han})/gu, "] "));
