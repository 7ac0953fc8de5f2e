import { action, computed, type ObservableMap, observable, observableRef } from "mobx";
import { compareTextWriting } from "@/core/text/compareTextWriting";
import { ObservableSkillGameState } from "@/exercises/play/ObservableSkillGameState";
import type { ObservableFillInTheBlankQuestion } from "./ObservableFillInTheBlankQuestion";

/** The running state of a game with typed answers. */
export class ObservableFillInTheBlankGameState extends ObservableSkillGameState<ObservableFillInTheBlankQuestion> {
  /** The answer's field is to take the focus. */
  @observable accessor shouldAutoFocus = false;
  /** Asks the view to fade the question out; the view clears it when that is done, and the game waits for that. */
  @observable accessor shouldRunFadeOutAnimation = false;
  @observable accessor currentAnswer = "";
  @observable accessor currentHint = "";
  /** Wrong answers handed in, by term: they lower its points. */
  @observableRef accessor numFalseHitEnter: ObservableMap<string, number> = observable.map();
  /** How answers are compared. */
  @observable accessor langCode = "en";
  @observable accessor multiLine = false;

  @action override reset(remainingTime: number): void {
    super.reset(remainingTime);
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
