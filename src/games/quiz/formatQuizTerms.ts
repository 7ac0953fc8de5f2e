import { VocabularyExtraFieldParser } from "@/database/extra-fields/VocabularyExtraFieldParser";
import { getMeanings } from "@/state/terms/meanings";
import type { SavedTerm } from "@/state/terms/SavedTerm";
import { formatGameTerms } from "../framework/fetching/formatGameTerms";

/** What the quizzes know of a term. */
export interface QuizTerm {
  vocabularyId: string;
  vocabularyTerm: string;
  /** Is asked for. */
  meaning: string;
  /** All of them. */
  meanings: readonly string[];
  /** As it is written, not spoken. Empty when nobody has added it. */
  pronunciation: string;
  /** Recordings. */
  audio_f: string;
  audio_m: string;
  lastWrittenAt: Date | null;
}

const parser = new VocabularyExtraFieldParser();

/** Leaves out what has no meaning to ask for. */
export const formatQuizTerms = (terms: readonly SavedTerm[]): QuizTerm[] =>
  formatGameTerms(terms).flatMap((term) => {
    const meanings = getMeanings(term);
    const [meaning] = meanings;
    if (!meaning) return [];
    const { vocabularyTerm, extraFields } = parser.parse(term.vocabularyText);
    const { pronunciation, ipa, audio_f, audio_m } = extraFields;
    return [
      {
        vocabularyId: term.vocabularyId,
        vocabularyTerm,
        meaning,
        meanings,
        pronunciation: pronunciation[0]?.[0] ?? ipa[0]?.[0] ?? "",
        audio_f: audio_f[0]?.[0] ?? "",
        audio_m: audio_m[0]?.[0] ?? "",
        lastWrittenAt: term.writing?.lastWrittenAt ?? null,
      },
    ];
  });
