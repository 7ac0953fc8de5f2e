import { splitByWord } from "@/core/text/splitByWord";
import { shuffle } from "@/core/utils/shuffle";
import { VocabularyExtraFieldParser } from "@/database/extra-fields/VocabularyExtraFieldParser";
import type { SkillQuestion } from "@/exercises/play/SkillGameModel";
import { getShownDefinitions } from "@/state/terms/definitionOrder";
import type { GameTerm } from "../fetching/formatGameTerms";
import { getClues } from "../texts/getClues";

/** Asks by a meaning, or by the sentence in `transcript`: the other one is empty. */
export interface AskedTerm extends SkillQuestion {
  meaning: string;
  /** What the missing word means in the sentence, which other words may fit as well. */
  hint: string;
}

const parser = new VocabularyExtraFieldParser();

/** Empty where it would tell the word itself. */
function findHint(term: GameTerm, sentence: string): string {
  const [meaning = ""] =
    getShownDefinitions(term)
      .map((definition) => getClues({ ...term, definitions: [definition] }))
      .find(({ contexts }) => contexts.includes(sentence))?.meanings ?? [];
  return splitByWord(meaning, term.wordPhrase).some(({ isWord }) => isWord) ? "" : meaning;
}

/** What every question about a term holds. A term without what the learner prefers is asked all the same. */
export function askTerm(term: GameTerm, withContext = true, withDefinition = true): AskedTerm {
  const { meanings, contexts } = getClues(term);
  const wanted = [withDefinition ? meanings : [], withContext ? contexts : []].filter(({ length }) => length);
  const [clues = meanings.length > 0 ? meanings : contexts] = shuffle(wanted);
  const [clue = ""] = shuffle(clues);
  const isContext = clues === contexts;
  const { audio_f, audio_m } = parser.parse(term.vocabularyText).extraFields;
  // The recording says the whole term, not the part of it that is asked.
  const [female, male] = term.isPhrase ? [] : [audio_f[0]?.[0], audio_m[0]?.[0]];
  return {
    questionId: term.vocabularyId,
    vocabularyTerm: term.wordPhrase,
    transcript: isContext ? clue : "",
    meaning: isContext ? "" : clue,
    hint: isContext ? findHint(term, clue) : "",
    audio_f: female ?? "",
    audio_m: male ?? "",
  };
}
