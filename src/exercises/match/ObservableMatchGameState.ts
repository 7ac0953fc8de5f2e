import { action, type IObservableArray, observable, observableRef } from "mobx";
import { ObservableSkillGameState } from "../play/ObservableSkillGameState";
import type { SkillQuestion } from "../play/SkillGameModel";

/** One side of a pair. */
export interface MatchItem {
  text?: string;
  /** The address of a picture. */
  image?: string;
  /** The text is heard, not read. */
  isHeard?: boolean;
}

/** A term, and the two items that stand for it. */
export interface MatchPair extends SkillQuestion {
  source: MatchItem;
  target: MatchItem;
  /** Where the target is a meaning: all those of the term. Any of them is right. */
  meanings?: readonly string[];
  /** Only there to choose from: it brings neither points nor a grade. */
  isExtra?: boolean;
}

/** One turn of the match game: as many pairs as `answerArr` has items. */
class ObservableMatchGameWords<Item> {
  @observableRef accessor answerArr: IObservableArray<Item>;
  @observableRef accessor descArr: IObservableArray<Item>;

  constructor(
    answerArr: IObservableArray<Item> = observable.array<Item>(),
    descArr: IObservableArray<Item> = observable.array<Item>(),
  ) {
    this.answerArr = answerArr;
    this.descArr = descArr;
  }

  @action reset(answerArr: IObservableArray<Item>, descArr: IObservableArray<Item>): void {
    this.answerArr = answerArr;
    this.descArr = descArr;
  }
}

export type MatchSide = "source" | "target";

/** The question is the pair that was judged last: its term gets the points. */
export class ObservableMatchGameState extends ObservableSkillGameState<MatchPair> {
  /** The turn: both columns in the order shown. */
  readonly words = new ObservableMatchGameWords<MatchPair>();
  /** The item chosen on the left, and that on the right. */
  @observable accessor srcId: string | undefined;
  @observable accessor descId: string | undefined;
  /** The judged items: those that were right have gone. */
  readonly marks = {
    source: observable.map<string, { isRight: boolean; duration: number }>([], { deep: false }),
    target: observable.map<string, { isRight: boolean; duration: number }>([], { deep: false }),
  };
  /** Hints left in this turn. */
  @observable accessor hint = 0;
  /** The pair that a hint shows. */
  @observable accessor hintId: string | undefined;

  /** How often each pair of the turn was shown by a hint. */
  readonly hintsByPair = new Map<string, number>();

  /** Shows the next turn. */
  @action startTurn(sources: MatchPair[], targets: MatchPair[], hints: number): void {
    this.words.reset(observable.array(sources, { deep: false }), observable.array(targets, { deep: false }));
    this.clearChoice();
    this.hintsByPair.clear();
    this.marks.source.clear();
    this.marks.target.clear();
    this.hint = hints;
    this.hintId = undefined;
  }

  /** What was found for `one` had been dealt for `other`, which gets `rest`. Every item stays in its place. */
  @action changePartners(one: MatchPair, other: MatchPair, rest: MatchItem): void {
    const found = { ...one, target: other.target };
    const left = { ...other, target: rest };
    const { answerArr, descArr } = this.words;
    const replaceIn = (pairs: typeof answerArr, first: MatchPair, second: MatchPair) =>
      pairs.replace(
        pairs.map((pair) => {
          if (pair.questionId === one.questionId) return first;
          return pair.questionId === other.questionId ? second : pair;
        }),
      );
    replaceIn(answerArr, found, left);
    replaceIn(descArr, left, found);
  }

  /** A second touch takes the choice back. */
  @action toggleChoice(side: MatchSide, id: string): void {
    this[side === "source" ? "srcId" : "descId"] = this.isChosen(side, id) ? undefined : id;
  }

  @action clearChoice(): void {
    this.srcId = undefined;
    this.descId = undefined;
  }

  isChosen(side: MatchSide, id: string): boolean {
    return id === (side === "source" ? this.srcId : this.descId);
  }

  isMatched(side: MatchSide, id: string): boolean {
    return this.marks[side].get(id)?.isRight === true;
  }
}
