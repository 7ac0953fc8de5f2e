import { observable } from "mobx";
import { config } from "@/core/config/config";
import { ModeMixGame } from "@/core/enums/ModeMixGame";
import { shuffle } from "@/core/utils/shuffle";
import type { GameTerm } from "../framework/fetching/formatGameTerms";
import { type AskedTerm, askTerm, askWithAnswer } from "../framework/play/askTerm";
import type { QuestionQueue } from "../framework/play/TermQueue";
import { AnswerPool } from "../multi/AnswerPool";
import { createSpeakQuestion } from "../speak/createSpeakQuestion";
import { type MixMode, mixKinds } from "./mixKinds";

enum TypeMixGame {
  QUESTION = 0,
  DEFINITION = 1,
  REARRANGE = 5,
  VIDEO = 2,
  SPEAK = 3,
}

/** One way to ask for one term. */
interface ObservableMixGameQuestions {
  vocabulary: GameTerm;
  type: TypeMixGame;
  mode: MixMode;
}

/** A question that any of the games' views can ask. */
export interface MixQuestion extends AskedTerm {
  mode: MixMode;
  vocabularyId: string;
  /** The answers to choose from, in the order shown. */
  randomAnswers: readonly string[];
  /** The letters to build the term with. */
  words: readonly string[];
  /** Other words with the meaning that is shown. They are not wanted, but no mistake. */
  answersMore?: readonly string[];
}

/** Follows a term's id, so that the term can hold one grade for each kind of question. */
const prefixIdGrade = (mode: ModeMixGame): string => `_${mode}`;

function createQuestion(
  { vocabulary, type, mode }: ObservableMixGameQuestions,
  answers: AnswerPool,
): MixQuestion {
  const ask = mode === ModeMixGame.FILL_IN_THE_BLANK ? askTerm : askWithAnswer;
  const asked =
    mode === ModeMixGame.SPEAK
      ? createSpeakQuestion(vocabulary)
      : ask(vocabulary, type !== TypeMixGame.DEFINITION, type !== TypeMixGame.QUESTION);
  const question: MixQuestion = {
    hint: "",
    ...asked,
    questionId: asked.questionId + prefixIdGrade(mode),
    vocabularyId: asked.questionId,
    mode,
    randomAnswers: mode === ModeMixGame.MULTIPLE_CHOICE ? answers.mixIn(vocabulary) : [],
    words: mode === ModeMixGame.WORD_CONSTRUCTOR ? answers.mixLetters(vocabulary) : [],
    answersMore: [],
  };
  return observable(question, undefined, { deep: false });
}

const { MULTIPLE_CHOICE, WORD_CONSTRUCTOR, FILL_IN_THE_BLANK, SPEAK } = ModeMixGame;

/** Asks for every term once in each of the chosen kinds, all in one random order. */
export function planQuestions(
  terms: readonly GameTerm[],
  kinds: readonly string[],
): ObservableMixGameQuestions[] {
  const isChosen = (mode: MixMode) => kinds.includes(mixKinds[mode].id);
  return shuffle(
    terms.flatMap((vocabulary) => {
      const isShort = vocabulary.wordPhrase.length <= config.wordConstructor.MAX_LENGTH_CHAR;
      // No two questions on a term show it in the same way.
      const types = shuffle([TypeMixGame.DEFINITION, TypeMixGame.QUESTION, TypeMixGame.VIDEO]);
      const written = [MULTIPLE_CHOICE, WORD_CONSTRUCTOR, FILL_IN_THE_BLANK] as const;
      return [
        ...written.map((mode, index) => ({ vocabulary, mode, type: types[index]! })),
        { vocabulary, mode: SPEAK, type: TypeMixGame.SPEAK } as const,
      ].filter(({ mode }) => isChosen(mode) && (mode !== WORD_CONSTRUCTOR || isShort));
    }),
  );
}

/** Asks the planned questions. One that was answered wrong comes back at the end. */
export class MixGameQuestionIterator implements QuestionQueue {
  private planned: ObservableMixGameQuestions[] = [];
  private current: ObservableMixGameQuestions | undefined;
  private answers = new AnswerPool();

  /** @param getKinds the ids of the chosen kinds */
  constructor(readonly getKinds: () => readonly string[]) {}

  addVocabularyToQueueAndShuffle(terms: readonly GameTerm[]): void {
    // One answer alone is no choice, and one letter nothing to build.
    this.planned = planQuestions(terms, this.getKinds()).filter(({ mode, vocabulary }) => {
      if (mode === ModeMixGame.MULTIPLE_CHOICE) return this.answers.mixIn(vocabulary).length > 1;
      return mode !== ModeMixGame.WORD_CONSTRUCTOR || this.answers.mixLetters(vocabulary).length > 1;
    });
  }

  /** The words that wrong answers are drawn from. */
  setAllAnswer(terms: readonly GameTerm[]): void {
    this.answers = new AnswerPool(terms);
  }

  getNumberOfQuestionLeft(): number {
    return this.planned.length;
  }

  next(isRetry: boolean): MixQuestion | undefined {
    if (isRetry && this.current) this.planned.push(this.current);
    this.current = this.planned.shift();
    return this.current && createQuestion(this.current, this.answers);
  }

  /** What is still ahead asks for no speaking; a mistake that would have come back doesn't either. */
  leaveOutSpeaking(): void {
    this.planned = this.planned.filter(({ mode }) => mode !== ModeMixGame.SPEAK);
  }

  reset(): void {
    this.planned = [];
    this.current = undefined;
  }
}
