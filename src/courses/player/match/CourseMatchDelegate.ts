import { shuffle } from "@/core/utils/shuffle";
import { MatchDelegate } from "@/exercises/match/MatchDelegate";
import { type MatchPair, ObservableMatchGameState } from "@/exercises/match/ObservableMatchGameState";
import type { QuestionPlayer } from "../QuestionPlayer";

const HINTS = 2;

/** One turn of pairs. A wrong pair costs points, and in a test a heart, but the turn goes on. */
export class CourseMatchDelegate {
  readonly gameState = new ObservableMatchGameState({ started: true });
  readonly board: MatchDelegate;

  constructor(pairs: readonly MatchPair[], player: QuestionPlayer) {
    this.gameState.startTurn(shuffle(pairs), shuffle(pairs), HINTS);
    this.board = new MatchDelegate(this.gameState, player.speaker, {
      onRight: () => {
        if (this.board.openPairs.length > 0) return;
        for (let hint = this.gameState.hint; hint < HINTS; hint++) player.setFalseHitEnter();
        player.handleAnswerCorrect();
      },
      onWrong: () => {
        player.setFalseHitEnter();
        player.setHeartAndCheckOver();
      },
    });
  }
}
