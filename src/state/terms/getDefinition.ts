/*
 * Parses the extra fields of a term's text and of its meanings, then looks for the newest meaning
 * that fits. A practised word is searched for inside examples and contexts, whereas a given
 * context must equal a stored context or exam. Without a fit, the newest meaning is shown with the
 * word or context itself as example.
 */
import { decodeHTMLEntities } from "@/core/text/decodeHTMLEntities";
import { indexOfPlus } from "@/core/text/indexOfPlus";
import { removeBracketAll } from "@/core/text/removeBracketAll";
import { removeEnterCharacters } from "@/core/text/removeEnterCharacters";
import { DefinitionExtraFieldParser } from "@/database/extra-fields/DefinitionExtraFieldParser";
import { VocabularyExtraFieldParser } from "@/database/extra-fields/VocabularyExtraFieldParser";

interface Term {
  vocabularyText: string;
  definitions: readonly { meaning: string; createdAt: Date }[];
}

const vocabularyParser = new VocabularyExtraFieldParser();
const definitionParser = new DefinitionExtraFieldParser();

/**
 * What the card of a game shows for a term: its media, and the meaning that fits the practised word, or the context
 * where one is given.
 */
export function getDefinition({ vocabularyText, definitions }: Term, word: string, contextText?: string) {
  const isContext = contextText !== undefined;
  const { audio_f, audio_m, image } = vocabularyParser.parse(vocabularyText).extraFields;
  // Sorting happens in place, so a copy protects the caller's list. Newest first matters twice:
  // find takes the newest fit, and parsed[0] is the fallback.
  const parsed = [...definitions]
    .sort((a, b) => b.createdAt.getTime() - a.createdAt.getTime())
    .map(({ meaning }) => definitionParser.parse(meaning));
  // Looks at the first value of the first entry only; a missing field counts as empty text.
  const holdsWord = (values: string[][]) =>
    indexOfPlus(removeEnterCharacters(values[0]?.[0] ?? ""), word) >= 0;
  const match = parsed.find(({ context, exam, extraFields }) =>
    isContext
      ? context === contextText || exam === contextText
      : holdsWord(extraFields.example) || holdsWord(extraFields.context),
  );
  const fallback = isContext ? removeBracketAll(contextText) : word;
  const sentence = match && removeBracketAll(removeEnterCharacters(match.context || match.exam));
  // A fitting meaning without context or exam gives an empty example in word mode, not the word.
  const example = match ? decodeHTMLEntities((isContext && fallback) || sentence || "") : fallback;
  return {
    correctMeaning: (match ?? parsed[0])?.plainMeaning ?? "",
    example,
    audio_f: isContext ? "" : (audio_f[0]?.[0] ?? ""),
    audio_m: isContext ? "" : (audio_m[0]?.[0] ?? ""),
    image: image[0]?.[0] ?? "",
  };
}
