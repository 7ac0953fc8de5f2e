/*
 * Makes a speaking question from a term, with one of its sentences, picked at random, as the
 * context.
 */
import { shuffle } from "@/core/utils/shuffle";
import type { ObservableSpeakQuestion } from "@/exercises/speaking/ObservableSpeakQuestion";
import { getMeanings } from "@/state/terms/meanings";
import type { GameTerm } from "../framework/fetching/formatGameTerms";
import { askTerm } from "../framework/play/askTerm";
import { getSentences } from "../framework/texts/getSentences";

export function createSpeakQuestion(term: GameTerm): ObservableSpeakQuestion {
  const [sentence] = shuffle(getSentences(term));
  // The sentence's own meaning wins; the term's first meaning stands in when the sentence has
  // none, or when there is no sentence at all.
  const { meaning = getMeanings(term)[0] ?? "", text = "" } = sentence ?? {};
  // Spread first, so that the sentence's text and meaning replace whatever askTerm gave under the
  // same names.
  return { ...askTerm(term), transcript: text, meaning, askedMeaning: meaning };
}
