import { action, type ObservableMap, observable, observableRef } from "mobx";
import type { ObservableVocabulary } from "@/state/terms/ObservableVocabulary";
import { ObservableCommandList } from "../commands/ObservableCommandList";

/**
 * What the games that ask one question after the other share of their running state. A game with more to remember
 * extends it: `class ObservableMultiGameState extends ObservableSkillGameState<ObservableMultiQuestion> {}`.
 */
export class ObservableSkillGameState<Question extends object> {
  /** The game is under way. */
  @observable accessor started: boolean;
  /** The terms are looked through before play. */
  @observable accessor isReview = false;
  /** The terms as fetched. An edited one is replaced in place, one that may no longer be played is dropped. */
  readonly vocabularyList = observable.array<ObservableVocabulary>([], { deep: false });
  /** A term was edited: the views draw it again. */
  @observable accessor forceRefresh = false;
  /** Milliseconds left for the question. */
  @observable accessor remainingTime = 0;
  /** The game waits for more terms before it goes on. */
  @observable accessor waitingForFetching = false;
  /** The game is over. */
  @observable accessor showResult = false;
  @observableRef accessor currentQuestion: Question | undefined;
  /** The question makes room for the next one. */
  @observable accessor shouldRunFadeOutAnimation = false;
  /** An answer is being judged: further ones are ignored. */
  @observable accessor checking = false;
  /** The game goes on when the note that follows an answer is closed. */
  @observable accessor showNoteAfter = false;
  /** Where the answer stands that was picked last. */
  @observable accessor indexSelect: number | undefined;
  /** Asks the view to play this on the answer picked last; the view sets it to null when that is done. */
  @observable accessor containerAnimation: "correct" | "incorrect" | null | undefined;
  /** Asks the view to show the right answer, at `indexCorrectAnswer`; the view clears it. */
  @observable accessor showCorrectAnswer = false;
  /** -1 when no right answer is to be shown. */
  @observable accessor indexCorrectAnswer = 0;
  /** Wrong answers by term. */
  @observableRef accessor numFalseForCurrentQuestion: ObservableMap<string, number> = observable.map();
  /** Of the question's countdown bar. */
  readonly timerCommandList = new ObservableCommandList();

  constructor({ started = false, currentQuestion }: { started?: boolean; currentQuestion?: Question } = {}) {
    this.started = started;
    this.currentQuestion = currentQuestion;
  }

  /** Back to the start, in one step. The terms and the countdown's commands stay. */
  @action reset(remainingTime: number): void {
    this.started = false;
    this.remainingTime = remainingTime;
    this.waitingForFetching = false;
    this.showResult = false;
    this.currentQuestion = undefined;
    this.shouldRunFadeOutAnimation = false;
    this.indexSelect = undefined;
    this.containerAnimation = undefined;
    this.checking = false;
    this.showCorrectAnswer = false;
    this.indexCorrectAnswer = 0;
    this.numFalseForCurrentQuestion = observable.map();
  }
}
