/*
 * Holds what a running reflex game shows: whether it has started or ended, the time left and the
 * question. A restart calls `reset` on the same object instead of making a new one, so views that
 * hold it keep working.
 */
import { action, observable, observableRef } from "mobx";
import { ObservableCommandList } from "@/exercises/commands/ObservableCommandList";
import type { ObservableReflexQuestion } from "./ObservableReflexQuestion";

export class ObservableReflexGameState {
  @observable accessor started: boolean;
  /** The game is over. */
  @observable accessor showResult: boolean;
  /** Milliseconds left for the question. */
  @observable accessor remainingTime: number;
  @observable accessor waitingForFetching: boolean;
  /**
   * Tracked by reference: putting in another question notifies observers, and the fields of the
   * question are observable by themselves.
   */
  @observableRef accessor currentQuestion: ObservableReflexQuestion | undefined;
  /** Of the countdown bar. It stays through restarts, so that commands already given are still run. */
  readonly timerCommandList = new ObservableCommandList();

  constructor(
    started: boolean,
    showResult: boolean,
    remainingTime: number,
    waitingForFetching: boolean,
    currentQuestion?: ObservableReflexQuestion,
  ) {
    this.started = started;
    this.showResult = showResult;
    this.remainingTime = remainingTime;
    this.waitingForFetching = waitingForFetching;
    this.currentQuestion = currentQuestion;
  }

  /**
   * One action, so observers see all five values change together. Leaving out `currentQuestion`
   * clears the old one.
   */
  @action reset(
    started: boolean,
    showResult: boolean,
    remainingTime: number,
    waitingForFetching: boolean,
    currentQuestion?: ObservableReflexQuestion,
  ): void {
    this.started = started;
    this.showResult = showResult;
    this.remainingTime = remainingTime;
    this.waitingForFetching = waitingForFetching;
    this.currentQuestion = currentQuestion;
  }
}
