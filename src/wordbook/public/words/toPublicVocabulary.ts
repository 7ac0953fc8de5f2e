/*
 * Joins each phrase to its translations by language and code, and turns the pair into a term to
 * learn.
 */
import type { Resolved } from "@/core/validator/AbstractResolver";
import { VocabularyTextConverter } from "@/state/terms/VocabularyTextConverter";
import type { GetPublicSetResponseResolver } from "../sagas/libraryAnswers";
import { convertToObservablePublicLibraryVocabulary } from "./convertToObservablePublicLibraryVocabulary";
import { ObservablePublicVocabulary } from "./ObservablePublicVocabulary";

type Answer = Pick<Resolved<GetPublicSetResponseResolver>, "phrases" | "phrase_ts">;

export interface LibraryLanguages {
  learning: string;
  /** In which the learner gets the meanings. */
  meaning: string;
}

interface Origin {
  categoryName: string;
  categoryImage?: string | null;
  /** Without it, whoever wrote each phrase. */
  source?: string;
}

const converter = new VocabularyTextConverter();

/** Makes terms of the library's phrases: each in the learned language, explained in the learner's own. */
export function toPublicVocabulary(
  { phrases, phrase_ts }: Answer,
  { learning, meaning }: LibraryLanguages,
  { categoryName, categoryImage, source }: Origin,
): ObservablePublicVocabulary[] {
  const vocabulary = convertToObservablePublicLibraryVocabulary(
    { phrase: phrases, phrase_ts },
    learning,
    meaning,
  );
  // Keyed like "vi cat"; if a key occurs twice, the later translation wins.
  const translations = new Map(
    vocabulary.getCommonFromPhraseTs.map((term) => [`${term.lang} ${term.code}`, term]),
  );
  const authors = new Map(phrases.map(({ code, created_by }) => [code, created_by]));
  return vocabulary.getCommonFromPhrase.flatMap((phrase) => {
    const isOriginal = phrase.lang === learning;
    // Looked up even for an original, because pronunciation comes from the translation alone.
    const target = translations.get(`${learning} ${phrase.code}`);
    const text = isOriginal ? phrase.text : target?.text;
    // The empty array makes flatMap drop a phrase that has no text in the learned language.
    if (!text) return [];
    // A word is no explanation of itself: who learns in the same language gets its definition.
    const native =
      learning === meaning
        ? { text: phrase.def || text }
        : (translations.get(`${meaning} ${phrase.code}`) ?? (phrase.lang === meaning ? phrase : undefined));
    // The phrase's own recording stands in only when it is in the learned language; otherwise the
    // wrong language would be heard.
    const entry = {
      text,
      image: phrase.image,
      pronunciation: target?.pronunciation,
      audio_f: target?.audio_f || (isOriginal ? phrase.audio_f : null),
      audio_m: target?.audio_m || (isOriginal ? phrase.audio_m : null),
    };
    // With English as both languages, "cat" with def "a small animal" gets that text as
    // definitionEn and no translation, so it isn't shown twice.
    return new ObservablePublicVocabulary(
      converter.convert({
        entry,
        translation: native,
        categoryName,
        categoryImage: categoryImage ?? undefined,
        source: source ?? authors.get(phrase.code) ?? "",
      }),
      {
        definitionEn: (phrase.lang === "en" && phrase.def) || undefined,
        translation: learning === meaning && phrase.lang === "en" ? undefined : native?.text,
      },
    );
  });
}
