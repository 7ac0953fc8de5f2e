import { action, observable, observableRef } from "mobx";
import { config } from "@/core/config/config";
import { ObservableCommandList } from "@/exercises/commands/ObservableCommandList";
import { isBeginningOf } from "@/exercises/writing/isBeginningOf";
import type { WritingQuestion } from "./WritingQuestionIterator";

/** "partial": the answer is how the term begins. "shown": given up, or out of time. */
type Verdict = "correct" | "partial" | "incorrect" | "shown";

export class ObservableWritingFormState {
  readonly timerCommandList = new ObservableCommandList();
  @observableRef accessor currentQuestion: WritingQuestion;
  /** From 0. */
  @observable accessor currentQuestionIndex = 0;
  /** On the last answer. Undefined before the first one. */
  @observable accessor verdict: Verdict | undefined;
  /** Other words with the meaning that is shown. They are not wanted, but no mistake. */
  @observableRef accessor answersMore: readonly string[] = [];
  /** The right answer stands there, handed in or not. */
  @observable accessor isAnswered = false;
  /** The term was heard before it was answered, which tells all of it. */
  @observable accessor wasHeard = false;
  /** Of both kinds together. */
  @observable accessor numOfHintsUsedForCurrentQuestion = 0;
  @observable accessor currentHint = "";
  @observable accessor currentHintPhonetic = "";
  /** The typed answer runs over several lines. */
  @observable accessor multiLine = false;
  /** How often the field was asked to take the focus back during this question. */
  @observable accessor focusRequests = 0;
  /** The form clears it when the question has left the screen. */
  @observable accessor shouldRunFadeOutAnimation = false;
  /** Milliseconds. */
  @observable accessor remainingTime = config.multi.timePerQuestion;

  /** @param shouldAutoFocus the keyboard opens with the question */
  constructor(
    currentQuestion: WritingQuestion,
    readonly numOfQuestions: number,
    readonly shouldAutoFocus: boolean,
  ) {
    this.currentQuestion = currentQuestion;
  }

  get isCurrentAnswerCorrect(): boolean {
    return this.verdict === "correct";
  }

  get wasHelped(): boolean {
    return this.numOfHintsUsedForCurrentQuestion > 0 || this.wasHeard;
  }

  /** Nothing more can be answered. */
  get isOver(): boolean {
    return this.verdict === "correct" || this.verdict === "shown";
  }

  @action judge(isCorrect: boolean, text: string): void {
    const isPartial = isBeginningOf(this.currentQuestion.testingVocabulary.vocabularyTerm, text);
    this.verdict = isCorrect ? "correct" : isPartial ? "partial" : "incorrect";
  }

  /** @param step -1 for the question before */
  @action setUpNextQuestion(question: WritingQuestion, step = 1): void {
    this.currentQuestion = question;
    this.currentQuestionIndex += step;
    this.verdict = undefined;
    this.answersMore = [];
    this.isAnswered = false;
    this.wasHeard = false;
    this.multiLine = false;
    this.focusRequests = 0;
    this.numOfHintsUsedForCurrentQuestion = 0;
    this.currentHint = "";
    this.currentHintPhonetic = "";
  }
}
