import { shuffle } from "@/core/utils/shuffle";
import type { GameTerm } from "../framework/fetching/formatGameTerms";
import { askTerm } from "../framework/play/askTerm";
import { getClues } from "../framework/texts/getClues";
import { getSentences } from "../framework/texts/getSentences";
import type { ObservableSpeakQuestion } from "./ObservableSpeakQuestion";

export function createSpeakQuestion(term: GameTerm): ObservableSpeakQuestion {
  const [sentence = []] = shuffle(getSentences(term));
  const [meaning = ""] = getClues(term).meanings;
  return { ...askTerm(term), transcript: sentence.map(({ text }) => text).join(""), meaning };
}
