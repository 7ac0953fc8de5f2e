import { action, observable } from "mobx";
import { config } from "@/core/config/config";
import { get } from "@/core/config/remoteSettings";

/** How a game with hearts stands. */
export class ObservableWritingGameStats {
  @observable accessor score = 0;
  /** Hearts lost to wrong answers. */
  @observable accessor heart = 0;
  /** Questions answered so far: the game is over when it reaches `total`. */
  @observable accessor indexQuestion = 0;
  /** At least 1, so that it can be divided by. */
  @observable accessor total = 1;

  @action reset(total = 1): void {
    this.score = 0;
    this.heart = 0;
    this.indexQuestion = 0;
    this.total = Math.max(total, 1);
  }
}

/** The base of the stats of the games that review a skill. */
export abstract class ObservableSkillGameStats extends ObservableWritingGameStats {
  /** The game's section of the build configuration. */
  protected abstract readonly game:
    | "multi"
    | "fillInTheBlank"
    | "wordConstructor"
    | "match"
    | "rearrange"
    | "speak"
    | "mixGame";
  /** The learner plays on although too few terms are due: no level moves. It stays through restarts. */
  @observable accessor isPlayNotPoint = false;

  /** The score of a game in which every answer is right at once. */
  get totalScore(): number {
    const { scorePerWordFirst } = config[this.game];
    return this.total * (this.isPlayNotPoint ? get("challengePointInGame") : scorePerWordFirst);
  }
}
