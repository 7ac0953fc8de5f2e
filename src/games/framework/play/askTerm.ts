import { compareText } from "@/core/text/compareText";
import { shuffle } from "@/core/utils/shuffle";
import { VocabularyExtraFieldParser } from "@/database/extra-fields/VocabularyExtraFieldParser";
import type { SkillQuestion } from "@/exercises/play/SkillGameModel";
import type { GameTerm } from "../fetching/formatGameTerms";
import { getClues } from "../texts/getClues";
import { hideWord } from "../texts/hideWord";

/** Asks by a meaning, or by the sentence in `transcript`: the other one is empty. */
export interface AskedTerm extends SkillQuestion {
  meaning: string;
  /** What the missing word means in the sentence, which other words may fit as well. */
  hint: string;
}

const parser = new VocabularyExtraFieldParser();

/** What every question about a term holds. A term without what the learner prefers is asked all the same. */
export function askTerm(term: GameTerm, withContext = true, withDefinition = true): AskedTerm {
  const { wordPhrase } = term;
  const { meanings, contexts } = getClues(term);
  const wanted = [withDefinition ? meanings : [], withContext ? contexts : []].filter(({ length }) => length);
  const [clues = meanings.length > 0 ? meanings : contexts] = shuffle(wanted);
  const [{ text, meaning } = { text: "", meaning: "" }] = shuffle(clues);
  const isContext = clues === contexts;
  const { audio_f, audio_m } = parser.parse(term.vocabularyText).extraFields;
  // The recording says the whole term, not the part of it that is asked.
  const [female, male] = term.isPhrase ? [] : [audio_f[0]?.[0], audio_m[0]?.[0]];
  return {
    questionId: term.vocabularyId,
    vocabularyTerm: wordPhrase,
    transcript: isContext ? text : "",
    meaning: isContext ? "" : text,
    hint: isContext && !compareText(meaning, wordPhrase) ? hideWord(meaning, wordPhrase) : "",
    askedMeaning: meaning,
    audio_f: female ?? "",
    audio_m: male ?? "",
  };
}

/** For games that show the answer, among others or in pieces: the meaning must not point at it. */
export function askWithAnswer(...choice: Parameters<typeof askTerm>): AskedTerm {
  const asked = askTerm(...choice);
  return { ...asked, meaning: hideWord(asked.meaning, asked.vocabularyTerm) };
}
