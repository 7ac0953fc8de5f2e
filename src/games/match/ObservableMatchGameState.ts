import { action, observable, observableRef } from "mobx";
import { ObservableMatchGameWords } from "../framework/models/ObservableMatchGameWords";
import { ObservableSkillGameState } from "../framework/models/ObservableSkillGameState";
import type { MatchPair } from "./MatchPair";

export type MatchSide = "source" | "target";

/** The question is the pair that was judged last: its term gets the points. */
export class ObservableMatchGameState extends ObservableSkillGameState<MatchPair> {
  /** The turn: both columns in the order shown. */
  readonly words = new ObservableMatchGameWords<MatchPair>();
  /** The ids of the items chosen. */
  @observableRef accessor chosen: Readonly<Partial<Record<MatchSide, string>>> = {};
  /** The judged items: those that were right have gone. */
  readonly marks = {
    source: observable.map<string, { isRight: boolean; duration: number }>([], { deep: false }),
    target: observable.map<string, { isRight: boolean; duration: number }>([], { deep: false }),
  };
  /** Hints left in this turn. */
  @observable accessor hint = 0;
  /** The pair that a hint shows. */
  @observable accessor hintId: string | undefined;

  /** Shows the next turn. */
  @action startTurn(sources: MatchPair[], targets: MatchPair[], hints: number): void {
    this.words.reset(observable.array(sources, { deep: false }), observable.array(targets, { deep: false }));
    this.chosen = {};
    this.marks.source.clear();
    this.marks.target.clear();
    this.hint = hints;
    this.hintId = undefined;
  }

  isMatched(side: MatchSide, id: string): boolean {
    return this.marks[side].get(id)?.isRight === true;
  }
}
