import { runInAction } from "mobx";
import { config } from "@/core/config/config";
import { strings } from "@/core/strings/strings";
import { shuffle } from "@/core/utils/shuffle";
import { MatchDelegate } from "@/exercises/match/MatchDelegate";
import type { MatchPair } from "@/exercises/match/MatchPair";
import type { ObservableMatchGameState } from "@/exercises/match/ObservableMatchGameState";
import { SkillGameDelegate } from "../framework/play/SkillGameDelegate";
import type { MatchQuestionIterator } from "./MatchQuestionIterator";
import type { ObservableMatchScreen } from "./ObservableMatchScreen";

export type MatchScreenModel = ObservableMatchScreen<ObservableMatchGameState>;

const HINTS = 2;
/** The last pair is seen before the next turn comes. */
const LAST_PAIR = 1000;

/** Plays in turns of several pairs. Every pair counts as a question, with the full time to find it. */
export class MatchScreenDelegate extends SkillGameDelegate<
  MatchPair,
  MatchScreenModel,
  MatchQuestionIterator
> {
  private readonly board = new MatchDelegate(this.screen.gameState, this.tools.speaker, {
    onRight: (pair) => this.succeed(pair),
    onWrong: (pair) => this.fail(pair),
  });
  readonly choose = this.board.choose;
  readonly onChooseHint = this.board.onChooseHint;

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

  /** A hint costs only the pair that it has shown. */
  protected override getPenalties() {
    const { hintsByPair, currentQuestion } = this.screen.gameState;
    const count = (hintsByPair.get(currentQuestion?.questionId ?? "") ?? 0) + this.getCurFalse();
    return { count, weight: count > 1 ? 2 : 1, failures: 0 };
  }

  protected override handleTimeUp(): void {
    const { srcId } = this.screen.gameState;
    this.fail(srcId ? this.board.findPair(srcId) : this.board.openPairs[0]);
  }

  private succeed(pair: MatchPair): void {
    this.judgeTerm(pair);
    this.reward();
    if (this.board.openPairs.length > 0) this.restartCountdown();
    else if (this.takeAnswer())
      setTimeout(
        this.keepForPlay(() => this.next()),
        LAST_PAIR,
      );
  }

  private fail(pair: MatchPair | undefined): void {
    this.judgeTerm(pair);
    if (this.takeHeart(strings.Out_of_life)) this.restartCountdown();
    // Nothing more is judged behind the news that the game is over.
    else this.takeAnswer();
  }

  /** Points, grades and mistakes go to the current question. */
  private judgeTerm(pair: MatchPair | undefined): void {
    runInAction(() => {
      this.screen.gameState.currentQuestion = pair;
    });
  }
}
