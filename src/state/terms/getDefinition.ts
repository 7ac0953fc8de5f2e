import { decodeHTMLEntities } from "@/core/text/decodeHTMLEntities";
import { indexOfPlus } from "@/core/text/indexOfPlus";
import { removeBracketAll } from "@/core/text/removeBracketAll";
import { removeEnterCharacters } from "@/core/text/removeEnterCharacters";
import type { DefinitionExtraFieldParser } from "@/database/extra-fields/DefinitionExtraFieldParser";
import type { VocabularyExtraFieldParser } from "@/database/extra-fields/VocabularyExtraFieldParser";

interface Term {
  vocabularyText: string;
  definitions: readonly { meaning: string; createdAt: Date }[];
}

/** What the card of a game shows for a term: the meaning that fits the practised word or context, and the media. */
export function getDefinition(
  { vocabularyText, definitions }: Term,
  word: string,
  vocabularyParser: Pick<VocabularyExtraFieldParser, "parse">,
  definitionParser: Pick<DefinitionExtraFieldParser, "parse">,
  isContext = false,
  contextText = "",
) {
  const { audio_f, audio_m, image } = vocabularyParser.parse(vocabularyText).extraFields;
  const parsed = [...definitions]
    .sort((a, b) => b.createdAt.getTime() - a.createdAt.getTime())
    .map(({ meaning }) => definitionParser.parse(meaning));
  const holdsWord = (values: string[][]) =>
    indexOfPlus(removeEnterCharacters(values[0]?.[0] ?? ""), word) >= 0;
  const match = parsed.find(({ context, exam, extraFields }) =>
    isContext
      ? context === contextText || exam === contextText
      : holdsWord(extraFields.example) || holdsWord(extraFields.context),
  );
  const fallback = isContext ? removeBracketAll(contextText) : word;
  const sentence = match && removeBracketAll(removeEnterCharacters(match.context || match.exam));
  const example = match ? decodeHTMLEntities((isContext && fallback) || sentence || "") : fallback;
  return {
    correctMeaning: (match ?? parsed[0])?.plainMeaning ?? "",
    example,
    audio_f: isContext ? "" : (audio_f[0]?.[0] ?? ""),
    audio_m: isContext ? "" : (audio_m[0]?.[0] ?? ""),
    image: image[0]?.[0] ?? "",
  };
}
