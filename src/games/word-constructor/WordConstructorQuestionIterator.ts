import { shuffle } from "@/core/utils/shuffle";
import { ObservableWordConstructorQuestion } from "@/exercises/letters/ObservableWordConstructorQuestion";
import { splitLetters } from "@/exercises/letters/splitLetters";
import type { GameTerm } from "../framework/fetching/formatGameTerms";
import { askTerm } from "../framework/play/askTerm";
import { TermQueue } from "../framework/play/TermQueue";

/** Asks for a term to be built from its letters. */
export class WordConstructorQuestionIterator extends TermQueue<ObservableWordConstructorQuestion> {
  protected createQuestion(term: GameTerm): ObservableWordConstructorQuestion {
    const { questionId, vocabularyTerm, transcript, meaning, audio_f, audio_m } = askTerm(term);
    const letters = splitLetters(vocabularyTerm).filter(({ isLetter }) => isLetter);
    return new ObservableWordConstructorQuestion(
      questionId,
      vocabularyTerm,
      "",
      transcript,
      shuffle(letters.map(({ text }) => text)),
      meaning,
      audio_f,
      audio_m,
    );
  }
}
