/*
 * Creates what belongs to one play screen and outlasts the building of its parts. The iterator and
 * the timer are fields, so the model and the delegate work on the same queue and the same clock.
 * The delegate is made on request, once there is a model to give it.
 */
import { config } from "@/core/config/config";
import { LearningType } from "@/core/enums/LearningType";
import type { ScreenName } from "@/core/enums/ScreenName";
import { GameFactory } from "@/exercises/play/GameFactory";
import { ObservableLearningTimer } from "@/gamification/learning/ObservableLearningTimer";
import type { SavedTerm } from "@/state/terms/SavedTerm";
import { soundEffects } from "@/ui-framework/sounds/soundEffects";
import { TermBatchDelegate } from "../../framework/fetching/TermBatchDelegate";
import type { AtomBoard } from "../board/AtomBoard";
import { AtomPlayScreenDelegate } from "./AtomPlayScreenDelegate";
import { AtomQuestionIterator } from "./AtomQuestionIterator";

interface AtomPlayParams {
  /** At least one of them can be asked for. */
  firstVocabularyBatch: readonly SavedTerm[];
  /**
   * True if no terms are left to fetch after the first batch.
   */
  noMoreVocabulary: boolean;
  /** Fetches the terms of the next game, and opens it. */
  startGame(): void;
}

declare module "@/ui-framework/containers/ScreenParams" {
  interface ScreenParams {
    [ScreenName.ATOM_PLAY_SCREEN]: AtomPlayParams;
  }
}

export class AtomPlayScreenFactory extends GameFactory<AtomPlayParams> {
  /** The model starts with the first question, the delegate goes on. */
  readonly questions = new AtomQuestionIterator(this.props.passedProps.firstVocabularyBatch);
  /**
   * The model holds this instance and the delegate's timer tools drive it. A second one would
   * leave the model with a clock that never runs.
   */
  readonly learningTimer = new ObservableLearningTimer(0, config.maxTime.atom, LearningType.INPUT);

  /**
   * Call it after the model has taken its question from `questions`, because the order of calls to
   * `next()` decides who gets which term.
   */
  createScreenDelegate(screen: AtomBoard): AtomPlayScreenDelegate {
    const { observer, eventBus, props } = this;
    const { setStore } = props.rootStore;
    // The sounds and `startGame` are passed as bare functions, so they are called without their
    // object.
    return new AtomPlayScreenDelegate(screen, this.questions, {
      observer,
      batches: new TermBatchDelegate(eventBus, setStore, "ATOM"),
      dialogDelegate: this.createGameDialogDelegate(),
      navigatorDelegate: this.createNavigatorDelegate(),
      learningTimerDelegate: this.createLearningTimerDelegate(this.learningTimer),
      speaker: this.createSpeaker(),
      playCorrect: soundEffects.playCorrect,
      playGameWin: soundEffects.playGameWin,
      startGame: props.passedProps.startGame,
    });
  }
}
