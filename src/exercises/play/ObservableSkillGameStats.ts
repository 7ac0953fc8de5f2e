import { observable } from "mobx";
import { config } from "@/core/config/config";
import { get } from "@/core/config/remoteSettings";
import { ObservableWritingGameStats } from "./ObservableWritingGameStats";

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
