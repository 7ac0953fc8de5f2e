import { runInAction } from "mobx";
import { config } from "@/core/config/config";
import { get } from "@/core/config/remoteSettings";
import { strings } from "@/core/strings/strings";
import { foldCase } from "@/core/text/foldCase";
import { shuffle } from "@/core/utils/shuffle";
import type { ObservableMatchScreen } from "../framework/models/ObservableMatchScreen";
import { SkillGameDelegate } from "../framework/play/SkillGameDelegate";
import type { MatchItem, MatchPair } from "./MatchPair";
import type { MatchQuestionIterator } from "./MatchQuestionIterator";
import type { MatchSide, ObservableMatchGameState } from "./ObservableMatchGameState";

export type MatchScreenModel = ObservableMatchScreen<ObservableMatchGameState>;

const HINTS = 2;
const SHOWN = { hint: 1000, wrong: 700, lastPair: 1000 };

/** Plays in turns of several pairs. Every pair counts as a question, with the full time to find it. */
export class MatchScreenDelegate extends SkillGameDelegate<
  MatchPair,
  MatchScreenModel,
  MatchQuestionIterator
> {
  /** A second touch takes the choice back. With an item of each side chosen, they are judged. */
  readonly choose = (side: MatchSide, pair: MatchPair): void => {
    const { gameState } = this.screen;
    const { questionId } = pair;
    if (gameState.checking || gameState.isMatched(side, questionId)) return;
    const isChosen = gameState.chosen[side] !== questionId;
    runInAction(() => {
      gameState.chosen = { ...gameState.chosen, [side]: isChosen ? questionId : undefined };
    });
    if (side === "source" && isChosen) this.speak(pair);
    const { source, target } = gameState.chosen;
    if (source && target) this.judge(this.findPair(source), this.findPair(target));
  };

  /** Shows the partner of the chosen item, or any pair. */
  readonly onChooseHint = (): void => {
    const { gameState } = this.screen;
    const { chosen, hint, checking } = gameState;
    const ids = this.openPairs
      .map(({ questionId }) => questionId)
      .filter((id) => !gameState.isMatched("target", id));
    const hintId = ids.find((id) => id === chosen.source || id === chosen.target) ?? ids[0];
    if (checking || hint <= 0 || gameState.hintId || !hintId) return;
    runInAction(() => {
      gameState.hint--;
      gameState.hintId = hintId;
    });
    this.later(SHOWN.hint, () => {
      gameState.hintId = undefined;
    });
  };

  protected askNext(): MatchPair | undefined {
    const pairs = this.questions.next();
    this.screen.gameState.startTurn(pairs, shuffle(pairs), HINTS);
    return pairs[0];
  }

  /** Only whole turns are fetched. */
  protected override getLimit(maxLimit: number): number {
    const { wordPerTurn } = config.match;
    return Math.max(Math.round(maxLimit / wordPerTurn), 1) * wordPerTurn;
  }

  protected override getPenalties() {
    const count = HINTS - this.screen.gameState.hint + this.getCurFalse();
    return { count, weight: count > 1 ? 2 : 1, failures: 0 };
  }

  protected override onTimeUp(): void {
    const { chosen } = this.screen.gameState;
    this.fail(chosen.source ? this.findPair(chosen.source) : this.openPairs[0]);
  }

  private get openPairs(): MatchPair[] {
    const { gameState } = this.screen;
    return gameState.words.answerArr.filter(({ questionId }) => !gameState.isMatched("source", questionId));
  }

  private judge(source: MatchPair | undefined, target: MatchPair | undefined): void {
    const { gameState } = this.screen;
    if (!source || !target) return;
    // Two terms may share a meaning: either item then belongs to both.
    const isRight = gameState.words.answerArr.some(
      (pair) => isSame(pair.source, source.source) && isSame(pair.target, target.target),
    );
    const mark = { isRight, duration: get("timeAniMatching") };
    runInAction(() => {
      gameState.chosen = {};
      gameState.marks.source.set(source.questionId, mark);
      gameState.marks.target.set(target.questionId, mark);
    });
    if (isRight) {
      this.succeed(source);
      return;
    }
    this.later(SHOWN.wrong, () => {
      if (gameState.marks.source.get(source.questionId) === mark)
        gameState.marks.source.delete(source.questionId);
      if (gameState.marks.target.get(target.questionId) === mark)
        gameState.marks.target.delete(target.questionId);
    });
    this.fail(source);
  }

  private succeed(pair: MatchPair): void {
    this.judgeTerm(pair);
    this.reward();
    if (this.openPairs.length > 0) this.restartCountdown();
    else if (this.takeAnswer()) setTimeout(this.keepForPlay(() => this.next()), SHOWN.lastPair);
  }

  private fail(pair: MatchPair | undefined): void {
    this.judgeTerm(pair);
    if (this.takeHeart(strings.Out_of_life)) this.restartCountdown();
  }

  /** Points, grades and mistakes go to the current question. */
  private judgeTerm(pair: MatchPair | undefined): void {
    runInAction(() => {
      this.screen.gameState.currentQuestion = pair;
    });
  }

  private speak(pair: MatchPair): void {
    const { text = "" } = pair.source;
    if (text === pair.vocabularyTerm) this.tools.speaker.speakTerm(pair);
    else this.tools.speaker.speakText(text.replace(/_+/g, "…"));
  }

  private findPair(id: string): MatchPair | undefined {
    return this.screen.gameState.words.answerArr.find(({ questionId }) => questionId === id);
  }

  /** Marks of an earlier turn are no longer there to be changed. */
  private later(time: number, change: () => void): void {
    setTimeout(() => runInAction(change), time);
  }
}

const isSame = (one: MatchItem, other: MatchItem): boolean =>
  one.image === other.image && foldCase(one.text ?? "") === foldCase(other.text ?? "");
