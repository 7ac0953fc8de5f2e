import { observableRef } from "mobx";
import { ModeMixGame } from "@/core/enums/ModeMixGame";
import { askTerm } from "../framework/play/askTerm";
import type { AnswerPool } from "../multi/AnswerPool";
import { ObservableMultiQuestion } from "../multi/ObservableMultiQuestion";
import { createSpeakQuestion } from "../speak/createSpeakQuestion";
import type { MixMode } from "./mixKinds";
import type { ObservableMixGameQuestions } from "./ObservableMixGameQuestions";
import { TypeMixGame } from "./TypeMixGame";

/** Follows a term's id, so that the term can hold one grade for each kind of question. */
const prefixIdGrade = (mode: ModeMixGame): string => `_${mode}`;

/** A question that any of the games' views can ask. */
export class MixQuestion extends ObservableMultiQuestion {
  readonly mode: MixMode;
  readonly vocabularyId: string;
  readonly meaning: string;
  /** The letters to build the term with. */
  readonly words: readonly string[];
  /** Other words with the meaning that is shown. They are not wanted, but no mistake. */
  @observableRef accessor answersMore: readonly string[] = [];

  constructor({ vocabulary, type, mode }: ObservableMixGameQuestions, answers: AnswerPool) {
    const asked =
      mode === ModeMixGame.SPEAK
        ? createSpeakQuestion(vocabulary)
        : askTerm(vocabulary, type !== TypeMixGame.DEFINITION, type !== TypeMixGame.QUESTION);
    const { questionId, vocabularyTerm, transcript, meaning, audio_f, audio_m } = asked;
    super(
      questionId + prefixIdGrade(mode),
      vocabularyTerm,
      transcript,
      mode === ModeMixGame.MULTIPLE_CHOICE ? answers.mixIn(vocabulary) : [],
      meaning,
      audio_f,
      audio_m,
    );
    this.mode = mode;
    this.vocabularyId = questionId;
    this.meaning = meaning;
    this.words = mode === ModeMixGame.WORD_CONSTRUCTOR ? answers.mixLetters(vocabulary) : [];
  }
}
