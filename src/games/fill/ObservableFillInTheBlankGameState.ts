import { action, computed, type ObservableMap, observable, observableRef } from "mobx";
import { compareTextWriting } from "@/core/text/compareTextWriting";
import { ObservableSkillGameState } from "@/exercises/play/ObservableSkillGameState";
import type { ObservableFillInTheBlankQuestion } from "./ObservableFillInTheBlankQuestion";

type ResetValues = Parameters<ObservableSkillGameState<ObservableFillInTheBlankQuestion>["reset"]>;

/** The running state of a game with typed answers. */
export class ObservableFillInTheBlankGameState extends ObservableSkillGameState<ObservableFillInTheBlankQuestion> {
  /** The answer's field is to take the focus. */
  @observable accessor shouldAutoFocus: boolean;
  /** Asks the view to fade the question out; the view clears it when that is done, and the game waits for that. */
  @observable accessor shouldRunFadeOutAnimation: boolean;
  @observable accessor currentAnswer: string;
  @observable accessor currentHint: string;
  /** Wrong answers handed in, by term: they lower its points. */
  @observableRef accessor numFalseHitEnter: ObservableMap<string, number> = observable.map();
  /** How answers are compared. */
  @observable accessor langCode = "en";
  @observable accessor multiLine = false;

  constructor(
    started: boolean,
    shouldAutoFocus: boolean,
    shouldRunFadeOutAnimation: boolean,
    remainingTime: number,
    waitingForFetching: boolean,
    showResult: boolean,
    currentAnswer = "",
    currentHint = "",
    ...[currentQuestion, indexSelect, containerAnimation]: Partial<
      [ResetValues[4], ResetValues[5], ResetValues[6]]
    >
  ) {
    super(
      started,
      remainingTime,
      waitingForFetching,
      showResult,
      currentQuestion,
      indexSelect,
      containerAnimation,
    );
    this.shouldAutoFocus = shouldAutoFocus;
    this.shouldRunFadeOutAnimation = shouldRunFadeOutAnimation;
    this.currentAnswer = currentAnswer;
    this.currentHint = currentHint;
  }

  @action override reset(...values: ResetValues): void {
    super.reset(...values);
    this.currentAnswer = "";
    this.shouldRunFadeOutAnimation = false;
    this.langCode = "en";
    this.multiLine = false;
    this.numFalseHitEnter = observable.map();
  }

  /** The expected answer. */
  get getAnswer(): string {
    return this.currentQuestion?.vocabularyTerm ?? "";
  }

  @computed get isCurrentAnswerCorrect(): boolean {
    return compareTextWriting(this.currentAnswer, this.getAnswer, this.langCode);
  }
}
