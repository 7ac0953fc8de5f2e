import { get } from "@/core/config/remoteSettings";
import { convertMultiSpace } from "@/core/text/convertMultiSpace";
import { DefinitionExtraFieldDetails, type DefinitionExtraFieldKey } from "./DefinitionExtraFieldDetails";
import { ExtraFieldParser, type ExtraFields } from "./ExtraFieldParser";
import { formatMeaning } from "./formatMeaning";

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
