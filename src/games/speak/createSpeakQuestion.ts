import { shuffle } from "@/core/utils/shuffle";
import type { ObservableSpeakQuestion } from "@/exercises/speaking/ObservableSpeakQuestion";
import type { GameTerm } from "../framework/fetching/formatGameTerms";
import { askTerm } from "../framework/play/askTerm";
import { getClues } from "../framework/texts/getClues";
import { getSentences } from "../framework/texts/getSentences";

export function createSpeakQuestion(term: GameTerm): ObservableSpeakQuestion {
  const [sentence = []] = shuffle(getSentences(term));
  const [meaning = ""] = getClues(term).meanings;
  return { ...askTerm(term), transcript: sentence.map(({ text }) => text).join(""), meaning };
}
