/*
 * Builds the message for a term that was added but already existed, joining one sentence for each
 * flag that is set.
 */
import { formatString } from "@/core/strings/formatString";
import { nameWordBook } from "@/core/strings/nameWordBook";
import { VocabularyExtraFieldParser } from "@/database/extra-fields/VocabularyExtraFieldParser";
import { termStrings } from "../termStrings";
import type { AddedTerm } from "./AddVocabularyFormDelegate";

const parser = new VocabularyExtraFieldParser();

/** What became of a term that was there already; nothing for a new one. */
export function describeKnownTerm(added: AddedTerm): string | undefined {
  // A new term ends here, whatever its other flags say.
  if (added.isNew) return undefined;
  const { vocabularyText, category } = added.vocabulary;
  // The order is fixed: with isExtended and isMoved set, the result is known, knownExtended and
  // knownMoved, separated by spaces.
  return [
    formatString(termStrings.known, parser.parse(vocabularyText).vocabularyTerm),
    ...(added.isExtended ? [termStrings.knownExtended] : []),
    ...(added.isBack ? [termStrings.knownBack] : []),
    ...(added.isMoved
      ? [formatString(termStrings.knownMoved, nameWordBook(category?.categoryName ?? ""))]
      : []),
  ].join(" ");
}
